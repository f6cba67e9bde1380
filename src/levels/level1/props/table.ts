/*
 * Registers the things on the table as props with named states. Phone, camera and books have
 * 'there' and 'taken', and directions such as `send('phone', 'there')` choose between them. An
 * empty state draws nothing, while the hit area is passed apart from the states.
 */
import { area, prop } from '../../../library/prop';
import type { Child } from '../../../stage/symbol';

// The things on the table, in each state.

/** A hit area that isn't a rectangle. */
const hitArea = (path: string): Child => ({ shape: { path, touch: true } });

prop(
  'mobile111copy2',
  {
    there: {
      phone: { of: '_267', at: [-26.5, -18], scale: 0.403 },
      shade: { of: '_268', at: [-26.8, -10.9], scale: 0.403, underneath: true },
    },
    taken: {},
  },
  hitArea('M-60.9-24 1.1-56.1 62.8 11 .8 42.9Z'),
);
// The camera fits a plain rectangle, so it uses `area` where the phone and the card need a path.
prop(
  'mc_camera',
  {
    there: {
      camera: { of: '_251', at: [34.3, -18.1], scale: [0.278, 0.275], skew: [0, 180] },
      shade: { of: '_266', at: [-33.6, 7.3], scale: 0.403, underneath: true },
    },
    taken: {},
  },
  area(-40.7, -39.8, 41.4, 40.6),
);
prop(
  'Mc_book01',
  {
    there: {
      card: { of: '_270', at: [-70.1, -32.3], scale: [0.402, 0.403] },
      shade: { of: '_271', at: [-69.2, -29.7], scale: 0.403, underneath: true },
    },
    taken: {},
  },
  hitArea('M-71.1-11.9-32-69.3 68.2 2.5 29 59.8Z'),
);
prop('sdfddgvvcvc', {
  there: {
    book: { of: 'PRISTORYBOOK1', scale: [0.756, 0.708] },
    shade: { of: '_268', at: [-27.5, -23.7], scale: [0.877, 1.033], skew: [50.5, 0], underneath: true },
  },
  taken: {},
});
/**
 * One plate for both states, so it stays exactly where it is when the sandwich goes.
 */
const plate: Child = { of: 'dissh', at: [-36.1, -18.5], scale: [0.116, 0.117] };
prop('sandwitchplate', {
  full: { sandwich: { of: 'sandwich', at: [-2.5, -2.7], scale: 1.2 }, plate },
  empty: { plate },
});
