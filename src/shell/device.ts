import type { ShellState } from '../game';

/** What the browser says it runs on. A tablet that poses as a computer still names its browser, and counts as a phone. */
export function getMobileOperatingSystem(userAgent: string): Pick<ShellState, 'isMobile' | 'detectDevice'> {
  const isApple = /iPad|iPhone|iPod/.test(userAgent);
  const isAndroid = /android/i.test(userAgent);
  const isSafari = /Safari/.test(userAgent) && !/Chrome/.test(userAgent);
  return {
    isMobile: /iPhone|iPad|iPod|Android/i.test(userAgent) || isSafari,
    detectDevice: isApple ? 'IOS' : isAndroid ? 'Android' : isSafari ? 'IOS' : 'windows',
  };
}
