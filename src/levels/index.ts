// Every level is laid out in the same way:
//
//   rules.ts    who wishes what, how the child fulfils it, and what follows
//   scene.ts    where everybody and everything stands
//   onlookers.ts
//               how what happens shows in those who look on
//   hints.ts    what the wishes look like in their bubbles, and where the guide hand points
//   carried.ts  what the child carries, as it follows the pointer
//   pemby/, granny/, grandpa/, others/
//               who is there: `stations.ts` says where they can be, `captions.ts` what they say, the others how they move
//   props/      what the story needs, in each of its states
//   scenery/    what only stands there
import './shared';
import './level1';
import './level2';
import './level3';
import './level4';
import './level5';
