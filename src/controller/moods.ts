import type { Game } from '../game';
import { hush } from './music';

/** Pemby looks around every so many ticks; with a wish that nobody answers she grows tense instead, then cries. */
const PATIENCE = 60;

type Mood = 'normal' | 'watch' | 'tense' | 'sobbing';

const SOUNDS = [
  ['watch', 'watchSND', 'WatchSound'],
  ['tense', 'tensedSND', 'TensedSound'],
  ['sobbing', 'sobSND', 'SobSound'],
] as const;

export function babyReaction(game: Game): void {
  if (!game.currentBaby) return;
  if (game.responseTime >= PATIENCE) {
    step(game);
    game.responseTime = 0;
  }
  game.responseTime++;
}

function step(game: Game): void {
  const { currentBaby: baby, rules, pembyHintCalled: wishes } = game;
  const label = baby?.currentLabel ?? '';
  const { looks = [], stares = [], stays = [] } = rules?.moods ?? {};
  const mood = looks.includes(label) || stares.includes(label) ? 'watch' : moodOf(label);
  // By the rabbit she grows impatient without a wish, too.
  const place = label.startsWith('bunny') ? 'bunny' : '';
  const waits = wishes || place !== '';
  if (!baby || !mood || (!waits && (stays.includes(mood) || stares.includes(label)))) return;

  if (label.includes('Exp')) {
    // With something in her hands she has three poses in a row: normal, tense and sobbing.
    if (mood === 'normal' && !waits) return;
    turn(game, baby.currentFrame + (mood === 'sobbing' ? -1 : 1), mood === 'tense' ? 'sobbing' : 'tense');
  } else {
    const next = { normal: 'watch', watch: waits ? 'tense' : 'normal', tense: 'sobbing', sobbing: 'tense' } as const;
    turn(game, place + next[mood], next[mood]);
  }
}

function turn(game: Game, to: string | number, mood: Mood): void {
  game.currentBaby?.gotoAndStop(to);
  for (const [heard, handle, id] of SOUNDS) {
    if (heard === mood) game[handle] = game.playSound(id, mood === 'sobbing' ? -1 : 0);
  }
}

function moodOf(label: string): Mood | undefined {
  const [, mood] =
    /^(?:bunny)?(normal|watch|tense|sobbing)$|^$/.exec(label) ?? /Exp(normal|tense|sobbing)/.exec(label) ?? [];
  return label === 'Exptesnerat' ? 'tense' : (mood as Mood | undefined);
}

/** Each tick: her sounds end with the mood that they belong to. */
export function stopPembyLoopSounds(game: Game): void {
  if (!game.currentBaby) return;
  const label = game.currentBaby.currentLabel ?? '';
  const mood = label === 'ratcry' ? 'sobbing' : moodOf(label);
  for (const [heard, handle] of SOUNDS) if (heard !== mood && game[handle]) hush(game, handle);
}
