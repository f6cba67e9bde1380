import { symbol } from '../../library';
import { inOwnSpace, onSheet, placeOf } from '../../library/sheet';
import type { Piece } from '../../rigs/figure/figure';
import { figures } from '../../rigs/grandpa/figure';
import { farEyeAt, nearEyeAt } from '../../rigs/pemby/eyes';
import { chain, identity, type Matrix } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';

// Everybody while the child carries them, with what they hold in their hands. Their eyes blink on.

function carried(name: string, drawings: readonly Record<string, Child>[], face: Record<string, Child> = {}): void {
  const children: Record<string, Child> = { ...face };
  for (const [frame, drawing] of drawings.entries())
    for (const [part, child] of Object.entries(drawing)) children[`${part} ${frame}`] = { ...child, on: `${frame}` };
  symbol(name, { frames: drawings.length, stops: [0], children });
}

carried(
  'bodyBaby34normal_rwithbottlemo',
  [{ pemby: inOwnSpace('PembyDrag101') }, { pemby: inOwnSpace('PembyDrag201') }],
  {
    farEye: { of: 'Eyebkink001lookatgmwelcome', ...placeOf(farEyeAt) },
    nearEye: { of: 'Eyeblink002lookatgmwelcome', ...placeOf(nearEyeAt) },
  },
);

carried('Mc_Gmnormalwithtraymo', [{ granny: inOwnSpace('GrannyDrag5') }, { granny: inOwnSpace('GrannyDrag3333') }], {
  farEye: { of: 'gmeyecopy2', at: [-27.1, -178.1], scale: [-0.909, 1.05] },
  nearEye: { of: 'gmeye', at: [20.6, -178.1], scale: 1.05 },
});

// He is drawn larger than he stands, and faces the other way.
const size: Matrix = [0.567, 0, 0, 0.567, 0, 0];
const { glasses, farEye, nearEye } = figures.standing.head;
const facing = ({ of, rest }: Piece): Child => ({ of, ...placeOf(chain(size, [-1, 0, 0, 1, 0, 0], rest)) });
const grandpa = onSheet('GranDPadsahd', identity(), size);
carried('Mc_Grandpains4mo', [{ grandpa }, { bucket: { of: 'BucketDrag1', at: [-89, 11], scale: 0.458 }, grandpa }], {
  glasses: facing(glasses),
  farEye: facing(farEye),
  nearEye: facing(nearEye),
});

carried('Mc_basketmocopy2', [
  { basket: inOwnSpace('Bitmap102') },
  { basket: inOwnSpace('Bitmap103') },
  { basket: inOwnSpace('Bitmap103') },
]);
