import type { ShellState } from '../game';

/** Tells phones from computers. An iPad may call itself a Mac, but no Mac has a touch screen. Tablets count as phones. */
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
