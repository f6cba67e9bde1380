import type { FullScreen, Notice, Platform } from '.';

/** The game's platform in a browser. It has no ads, and needs no network after loading. */
export const browser = ({ isMobile }: { isMobile: boolean }): Platform => ({
  lifecycle: {
    /** Only phones pause the game. A computer's hidden tab stops by itself and continues later. */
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

const BRIEF_MS = 5000;

/** Shows a bar in the upper left corner, clear of buttons and wishes. It replaces the last one. */
function showNotice({ text, action, brief, answered }: Notice): void {
  document.getElementById('notice')?.remove();
  const bar = document.createElement('div');
  bar.id = 'notice';
  bar.setAttribute('role', 'status');
  bar.textContent = text;
  const button = document.createElement('button');
  button.textContent = action;
  // 'pointerup' for fingers, for which the page gets no 'click', and 'click' for the keyboard.
  button.onclick = button.onpointerup = () => {
    bar.remove();
    answered?.();
  };
  bar.append(button);
  document.getElementById('container')?.append(bar);
  if (brief) setTimeout(() => bar.remove(), BRIEF_MS);
}
