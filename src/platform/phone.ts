import type { Ads, Notices, Platform } from '.';

/**
 * What a phone's app puts on the page as `phone` before the page's own scripts run.
 * It also dispatches 'pause', 'resume' and 'offline' on the document.
 */
interface PhoneApp {
  /** Settles when the rest is there. Ads may come a moment later still. */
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

const A_MOMENT = 1000;

const on = (event: string, listener: () => void) => document.addEventListener(event, listener);

/** A page inside a phone's app. What the app doesn't bring, the browser in it does. */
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
    if (!app.ads) await new Promise((late) => setTimeout(late, A_MOMENT));
    return app.ads;
  },
});
