// The levels' folders have the same files, as far as a level needs them:
//
//   rules.ts      the wishes, how the player fulfils them, and what happens then
//   pemby/, granny/, grandpa/
//                 `stations.ts` has the character's stations, `captions.ts` the spoken lines, the other files animations
//   others/       the other characters
//   onlookers.ts  how characters react to what happens beside them
//   hints.ts      the pictures in the bubbles, and the points that the guide hand shows
//   scene.ts      the place of everything
//   carried.ts    things and characters as they follow the pointer
//   props/        the things of the story, in all their states
//   scenery/      the surroundings: landscape, stalls, furniture, plants
//   index.ts      imports the files that no other file imports
//
// Other files are for one level alone; their first lines say what they are.
// `cast.ts` has functions that make animations, `words.ts` the lengths of spoken words, and `shared/` what several
// levels use.
//
// To add a wish, write the following:
//
//   rules.ts      an entry in `wishes`, after the one that leads to it by `askNext`; a character's first has a `bubble`
//   hints.ts      its picture, with the wish's name, and the points on the stage that the guide hand taps: one on the
//                 thing, one on the place for it
//   scene.ts      the thing, a prop with the states `there` and `taken` from props/ (in the train it stands in the
//                 carriage), and beside the stage the copy that the player carries, made in carried.ts
//   pemby/ …      the animation that the wish leads to, with a label in `stations.ts`; its `follows` sends the
//                 character back to 'normal', and ends with `askNext`
//
// tests/names.test.ts lists the names that are missing, tests/levels.test.ts plays the level, and
// `npm run look -- story 1` shows it.
import './shared';
import './level1';
import './level2';
import './level3';
import './level4';
import './level5';
