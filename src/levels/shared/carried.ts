import { prop } from '../../library/prop';
import { inOwnSpace, placeOf } from '../../library/sheet';
import { farEyeAt, nearEyeAt } from '../../rigs/pemby/eyes';
import type { Child } from '../../stage/symbol';

type Face = Record<string, Child>;

export const pembysEyes = (far = 'Eyebkink001', near = 'Eyeblink002'): Face => ({
  farEye: { of: far, ...placeOf(farEyeAt) },
  nearEye: { of: near, ...placeOf(nearEyeAt) },
});
export const grannysEyes: Face = {
  farEye: { of: 'gmeyecopy2', at: [-27.1, -178.1], scale: [-0.909, 1.05] },
  nearEye: { of: 'gmeye', at: [20.6, -178.1], scale: 1.05 },
};

/** Somebody while the child carries them: one drawing for whatever they hold, on a frame each. Their eyes blink on. */
export const carried = (name: string, face: Face, drawings: Record<string, Child>): void =>
  prop(
    name,
    Object.fromEntries(Object.entries(drawings).map(([held, drawing]) => [held, { drawing }])),
    undefined,
    face,
  );

// Granny's shopping basket: empty, then full, with a frame to spare.
const full = { basket: inOwnSpace('Bitmap103') };
for (const name of ['Mc_basketmocopy', 'Mc_basketmo', 'Mc_basketmocopy2'])
  prop(name, { empty: { basket: inOwnSpace('Bitmap102') }, full, spare: full });
