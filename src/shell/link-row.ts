import type { Game, ShellOperations } from '../game';
import { symbol } from '../library';
import type { Page, Platform } from '../platform';
import { settings } from '../settings';
import type { Clip } from '../stage/clip';
import { type Node, Picture } from '../stage/node';
import type { Child } from '../stage/symbol';

// The maker's row: five buttons at the same places on every screen and level. None of them leads out of the game. With
// links on, only the logo shows; with links off, `BtnYouTube` and the flower show too, and none takes presses.

/** The row's buttons, front to back, for the children of a screen or level. */
export const linkRow: Readonly<Record<string, Child>> = {
  fullScreenBtn: { of: 'Symbol19copy', at: [190.3, 35] },
  BtnKWT: { of: 'Symbol1copy', at: [650.1, 35.1], scale: 0.9, reg: [0.1, 0.1], button: true },
  BtnYouTube: { of: 'Symbol9', at: [114.6, 35] },
  BtnFacebook: { of: 'Symbol30_1', at: [38.8, 35] },
  moreBtn: { of: 'moreGamescopypembyGames', at: [48.8, 433.8], scale: [0.741, 0.733] },
};

export const isLink = (target: Node): boolean => target.instance in linkRow;

symbol('Symbol30_1', { children: { icon: { of: 'icon1', at: [-30.5, -29.7], scale: 0.401 } } });
symbol('Symbol9', { children: { icon: { of: 'icon2', at: [-31.1, -30.3], scale: [0.41, 0.409] } } });
symbol('moreGamescopypembyGames', { children: { flower: { of: 'FlowerLogo', at: [-65.5, -73.4], scale: 0.462 } } });
symbol('Symbol19copy', {
  children: { fullScreen1: { of: 'Symbol130', at: [0.1, 0.2] }, fullScreen2: { of: 'Symbol22copy', at: [-0.5, 0.3] } },
});

// The logo as a button: out, over, down, and hit area. Under the pointer a sparkle moves across it.
symbol('Symbol1copy', {
  frames: 4,
  children: {
    sparkle: { of: 'Mc_logoTotal_Linkcopy', at: [-56.3, -2], reg: [-12, 5.9], on: '1' },
    over: { of: 'lim2', at: [-162, -37], on: '1' },
    logo: { of: 'lim1', at: [-161.5, -36.5], on: '0 2-3' },
  },
});
symbol('Mc_logoTotal_Linkcopy', {
  children: {
    stars: {
      of: 'mcParticleInternal_linknwcopy',
      at: [-127, -3.4],
      scale: 0.618,
      turn: 11.2,
      reg: [-0.1, -0.1],
      keys: { 26: { at: [173.8, -9.4] }, 56: { at: [-127, -3.4] } },
    },
  },
});

const star = { path: 'M0-50Q4-4 50 0Q4 4 0 50Q-4 4-50 0Q-4-4 0-50Z', fill: '#fff' };
const flight = (x: number, y: number, size: number, toX: number, toY: number, toSize: number): Child => ({
  shape: star,
  at: [x, y],
  scale: size / 100,
  keys: { 13: { at: [toX, toY], scale: toSize / 100 } },
});
symbol('mcParticleInternal_linknwcopy', {
  children: {
    star1: flight(-26.5, 13.2, 42, -52.6, -19.1, 7),
    star2: flight(30.3, -29.9, 22, 41.2, -36.4, 8),
    star3: flight(3.2, -5.3, 24, -8, -45, 12),
    star4: flight(7.5, 29.4, 29, -16.5, 5.1, 5),
    star5: flight(42.2, -2.2, 25, 94.2, 10.6, 6),
    star6: flight(48.3, 41.1, 44, 90, 87.1, 8),
    star7: flight(-9.5, 61.8, 22, -34.9, 91.1, 4),
    star8: flight(19.5, 54.7, 25, 23.8, 89.4, 5),
  },
});

export function linkRowOperations(
  game: Game,
  page: Page,
  { fullScreen }: Platform,
): Pick<ShellOperations, 'allBtnName' | 'allBtnLinks' | 'toogleFullScreenBtn'> {
  const button = (name: string) => game.currentScreen?.parts[name] as Clip | undefined;

  /** Loads a picture from the web and shows it on a button, unless that is hidden. */
  function dress(slot: Clip | undefined, address: string, place: Partial<Picture>) {
    if (!slot?.visible || !address) return;
    page.loadPicture(address);
    slot.add(Object.assign(new Picture(address, 152, 148), place));
  }

  return {
    allBtnName() {
      const { showLink } = game;
      for (const name of Object.keys(linkRow)) {
        const it = button(name);
        if (it) Object.assign(it, { pressable: showLink, pressableInside: false });
      }
      for (const name of showLink ? ['BtnFacebook', 'BtnYouTube', 'moreBtn'] : ['BtnFacebook']) {
        const it = button(name);
        if (it) it.visible = false;
      }
      const icon = (name: string) => settings.maker && `${settings.maker}html5/TabImages/${name}_img.png`;
      dress(button('BtnFacebook'), game.btn1Img || icon('apple'), { x: -30.5, y: -29.7, scaleX: 0.4, scaleY: 0.4 });
      dress(button('BtnYouTube'), game.btn2Img || icon('amazon'), { x: -31.1, y: -30.3, scaleX: 0.41, scaleY: 0.41 });
      const zeltoURL = game.currentScreen?.parts.zeltoURL;
      if (zeltoURL) zeltoURL.pressable = showLink;
    },

    allBtnLinks(name) {
      if (name !== 'fullScreenBtn' || !fullScreen.available) return;
      if (fullScreen.active && !game.isMobile) fullScreen.leave();
      else fullScreen.enter();
      game.toogleFullScreenBtn();
    },

    /** Phones hide the button; elsewhere it stays, without its two icons. */
    toogleFullScreenBtn() {
      const it = button('fullScreenBtn');
      if (!it) return;
      if (game.detectDevice !== 'windows') it.visible = false;
      if (!game.isMobile) for (const icon of ['fullScreen1', 'fullScreen2']) it.find(icon).visible = false;
    },
  };
}
