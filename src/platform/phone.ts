import type { Ads, Notices, Platform } from '.';

/**
 * What a phone's app provides as `window.phone`, before the page's own scripts run.
 * It also dispatches 'pause', 'resume' and 'offline' on the document.
 */
interface PhoneApp {
  /** Resolves when the rest is there. Ads may come a little later. */
  ready?: Promise<unknown>;
  ads?: Ads;
  notices?: Notices;
  connection?: { readonly type: string };
}

declare global {
  interface Window {
    phone?: PhoneApp;
  }
}

const ADS_DELAY_MS = 1000;

const on = (event: string, listener: () => void) => document.addEventListener(event, listener);

/** The game's platform in a phone's app. The browser provides what the app doesn't. */
export const phone = (app: PhoneApp, browser: Platform): Platform => ({
  ...browser,
  lifecycle: { on },
  connection: {
    get type() {
      return app.connection?.type ?? 'unknown';
    },
    on,
  },
  notices: { show: (notice) => (app.notices ?? browser.notices).show(notice) },
  async ads() {
    await app.ready;
    if (!app.ads) await new Promise((late) => setTimeout(late, ADS_DELAY_MS));
    return app.ads;
  },
});
