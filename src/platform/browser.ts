import type { FullScreen, Notice, Platform } from '.';

/** What a browser offers. It has no ads, and its game needs no network once it is loaded. */
export const browser = ({ isMobile }: { isMobile: boolean }): Platform => ({
  lifecycle: {
    /** A phone in a pocket pauses the game. A computer's hidden tab waits, and goes on where it was. */
    on(event, listener) {
      const state = event === 'pause' ? 'hidden' : 'visible';
      if (isMobile)
        document.addEventListener('visibilitychange', () => document.visibilityState === state && listener());
    },
  },
  connection: { type: 'unknown', on() {} },
  notices: { show: showNotice },
  fullScreen,
  ads: async () => undefined,
});

const fullScreen: FullScreen = {
  get available() {
    return document.fullscreenEnabled;
  },
  get active() {
    return document.fullscreenElement !== null;
  },
  enter() {
    const refused = () => showNotice({ text: 'Please try after sometime', action: 'OK' });
    document.documentElement.requestFullscreen().catch(refused);
  },
  leave() {
    void document.exitFullscreen();
  },
  onChange(listener) {
    document.addEventListener('fullscreenchange', listener);
  },
};

const BRIEF = 5000;

/** A bar in the upper left corner, where it hides neither a button nor a wish. A new one takes the place of the last. */
function showNotice({ text, action, brief, answered }: Notice): void {
  document.getElementById('notice')?.remove();
  const bar = document.createElement('div');
  bar.id = 'notice';
  bar.setAttribute('role', 'status');
  bar.textContent = text;
  const button = document.createElement('button');
  button.textContent = action;
  // A finger makes no click while another one holds the phone.
  button.onclick = button.onpointerup = () => {
    bar.remove();
    answered?.();
  };
  bar.append(button);
  document.getElementById('container')?.append(bar);
  if (brief) setTimeout(() => bar.remove(), BRIEF);
}
