// Gestures that several of Granny's animations use.

/** Her hand on Pemby's cheek, before and after she strokes it. */
export const onCheek = { far: { to: [-66, -60], turn: 80 }, head: { turn: -4 }, body: { lean: -2.5 } } as const;
export const stroked = { far: { to: [-72, -34], turn: 66 }, head: { turn: -6 } } as const;

/** Her hand on her heart. */
export const onHeart = { near: { to: [36, -66], turn: 92 }, head: { turn: 3.5 } } as const;
