import type { Game, Mood } from '../game';
import type { Clip } from '../stage/clip';
import { actor, run } from './directions';
import { hush } from './music';

/**
 * The time until Pemby's mood changes: she looks around and, with an unanswered wish, then gets tense and cries.
 * It begins when her bubble has opened, so that the player can look at the wish first.
 */
export const MOOD_TICKS = 60;

const SOUNDS = [
  ['watch', 'watchSND', 'WatchSound'],
  ['tense', 'tensedSND', 'TensedSound'],
  ['sobbing', 'sobSND', 'SobSound'],
] as const;

const MOOD_LABEL = /^(?:bunny)?(normal|watch|tense|sobbing)$/;
/** Holding something, she has three poses in a row, as in 'Expnormalcan'. One label is misspelt. */
const HOLDING_LABEL = /^Exp(normal|tense|tesne|sobbing)/;

function moodOf(label: string): Mood | undefined {
  const [, mood] = MOOD_LABEL.exec(label) ?? HOLDING_LABEL.exec(label) ?? [];
  return (mood === 'tesne' ? 'tense' : mood) as Mood | undefined;
}

/** Runs each tick: changes Pemby's mood when its time is over. */
export function babyReaction(game: Game): void {
  const { currentBaby } = game;
  if (!currentBaby) return;
  const bubble = actor(game, 'bubble');
  if (bubble.currentFrame > 0 && bubble.currentLabel !== 'end') game.responseTime = 0;
  if (game.responseTime >= MOOD_TICKS) {
    changeMood(game, currentBaby);
    game.responseTime = 0;
  }
  game.responseTime++;
}

function changeMood(game: Game, baby: Clip): void {
  const label = baby.currentLabel ?? '';
  const { looks = [], stares = [], stays = [] } = game.rules?.moods ?? {};
  const mood = looks.includes(label) || stares.includes(label) ? 'watch' : moodOf(label);
  const prefix = label.startsWith('bunny') ? 'bunny' : '';
  // Beside the rabbit she gets tense even without a wish.
  const getsTense = game.pembyHintCalled || prefix !== '';
  if (!mood) return;

  if (HOLDING_LABEL.test(label)) {
    if (!getsTense && mood === 'normal') return;
    baby.gotoAndStop(baby.currentFrame + (mood === 'sobbing' ? -1 : 1));
    playMoodSound(game, mood === 'tense' ? 'sobbing' : 'tense');
  } else if (getsTense || !(stares.includes(label) || stays.includes(mood))) {
    const next = {
      normal: 'watch',
      watch: getsTense ? 'tense' : 'normal',
      tense: 'sobbing',
      sobbing: 'tense',
    } as const;
    baby.gotoAndStop(prefix + next[mood]);
    playMoodSound(game, next[mood]);
  }
}

function playMoodSound(game: Game, mood: Mood): void {
  for (const [heard, handle, id] of SOUNDS) {
    if (heard === mood) game[handle] = game.playSound(id, mood === 'sobbing');
  }
}

/** Runs each tick: stops the sounds of moods that have ended. */
export function stopPembyLoopSounds(game: Game): void {
  if (!game.currentBaby) return;
  const label = game.currentBaby.currentLabel ?? '';
  const mood = label === 'ratcry' ? 'sobbing' : moodOf(label);
  for (const [heard, handle] of SOUNDS) if (heard !== mood && game[handle]) hush(game, handle);
}

export const isUnhappy = (mood: Mood | undefined): boolean => mood === 'tense' || mood === 'sobbing';

/** Runs each tick: the other characters react each time that Pemby gets tense or cries, and when that is over. */
export function showConcern(game: Game): void {
  const before = game.moodSeen;
  const mood = moodOf(game.currentBaby?.currentLabel ?? '');
  if (mood === before) return;
  game.moodSeen = mood;
  if (isUnhappy(mood)) run(game, game.rules?.moods?.concern);
  else if (isUnhappy(before)) run(game, game.rules?.moods?.relief);
}
