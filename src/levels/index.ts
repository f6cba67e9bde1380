// Every level is laid out in the same way:
//
//   rules.ts      who wishes what, how the child fulfils it, and to which label that sends whom
//   pemby/, granny/, grandpa/
//                 who is there: `stations.ts` says where they can be and what each label shows, `captions.ts` what they
//                 say, the others how they move
//   others/       whom they meet
//   onlookers.ts  how what happens shows in those who look on
//   hints.ts      what the wishes look like in their bubbles, and where the guide hand points
//   scene.ts      where everybody and everything stands
//   carried.ts    what the child carries, as it follows the pointer
//   props/        what the story needs, in each of its states
//   scenery/      what only stands there
//   index.ts      all of it that nobody else imports
//
// Whatever else lies there, one level needs alone; its first lines say what it is.
// `cast.ts` has the words in which animations are told, and `shared/` what several levels have in common.
import './shared';
import './level1';
import './level2';
import './level3';
import './level4';
import './level5';
