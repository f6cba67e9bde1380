/*
 * Draws the camera from filled and outlined paths and registers it as 'cameraAtEye', which
 * `takephoto` carries while she aims. Later paths cover earlier ones, so the order of the list
 * decides what is in front.
 */
import { symbol } from '../../../library';
import type { ShapeDrawing } from '../../../stage/symbol';

// The camera while Pemby looks through it. Its lens points left, out of the window.

const [coral, edge] = ['#ee5069', '#a92a45'];
/**
 * Fits most of the outlined parts by default. The small yellow part passes its own darker yellow
 * and a thinner line of 3.5.
 */
const outlined = (path: string, fill: string, stroke = edge, width = 4.5): ShapeDrawing => ({
  path,
  fill,
  stroke,
  width,
});

// The offset moves the centre of the blue lens from [25, 75] to [-53, 1], left of the symbol's
// origin and nearly level with it. The place at which `takephoto` carries the camera depends on
// this offset.
symbol('cameraAtEye', {
  children: {
    camera: {
      at: [-78, -74],
      // Back to front.
      shape: [
        outlined('M58 34 66 16Q68 11 74 11H96Q102 11 104 16L110 32Z', '#ff9aa8'),
        outlined('M112 30V22Q112 17 118 17H130Q136 17 136 22V32Z', '#ffd35c', '#b97f22', 3.5),
        outlined('M40 40Q40 30 50 30H134Q145 30 145 41V108Q145 119 134 119H50Q40 119 40 109Z', coral),
        { path: 'M42.5 56H142.5V94H42.5Z', fill: '#fff7ee' },
        { path: 'M104 32.5H134Q142.5 32.5 142.5 41V108Q142.5 116.5 134 116.5H104Z', fill: 'rgba(169,42,69,.22)' },
        { path: 'M52 42H92', stroke: 'rgba(255,255,255,.7)', width: 5.5 },
        outlined('M62 40C76 42 84 56 84 75 84 94 76 108 62 110L24 104C14 98 9 88 9 75 9 62 14 52 24 46Z', '#fff'),
        { path: 'M50 43C60 50 64 62 64 75 64 88 60 100 50 107', stroke: '#d9c7cf', width: 4 },
        outlined('M8 75A17 29 0 1 1 42 75 17 29 0 1 1 8 75Z', '#5aa6d4', '#3a4f78'),
        { path: 'M15 75A8 15 0 1 1 31 75 8 15 0 1 1 15 75Z', fill: 'rgba(31,59,102,.6)' },
        { path: 'M14 63A5 7.5 0 1 1 24 63 5 7.5 0 1 1 14 63Z', fill: 'rgba(255,255,255,.92)' },
      ],
    },
  },
});
