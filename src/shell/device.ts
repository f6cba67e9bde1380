import type { ShellState } from '../game';

/** What the browser says it runs on. A tablet may pose as a Mac, but only a tablet can be touched: it counts as a phone. */
export function getMobileOperatingSystem(
  userAgent: string,
  touchPoints = 1,
): Pick<ShellState, 'isMobile' | 'detectDevice'> {
  const isApple = /iPad|iPhone|iPod/.test(userAgent);
  const isAndroid = /android/i.test(userAgent);
  const isTablet = /AppleWebKit/.test(userAgent) && !/Chrome/.test(userAgent) && touchPoints > 0;
  return {
    isMobile: /iPhone|iPad|iPod|Android/i.test(userAgent) || isTablet,
    detectDevice: isApple ? 'IOS' : isAndroid ? 'Android' : isTablet ? 'IOS' : 'windows',
  };
}
