import { range } from '../../tables/make';
import type { Chance } from '../Chance';
import { row } from '../tables';

/** 0 is the challenger. */
export type Side = 0 | 1;

/** What a side does in one second of a battle. */
export interface Move {
  second: number;
  side: Side;
  /** What its score rises by. */
  value: number;
  skill?: number;
  buff?: { id: number; side: Side };
}

export const startingScore = 100;

const sides = [0, 1] as const;
/** What both sides gain together. */
const allHeat = 20_000;
/** Seconds between two skills, which the sides cast in turn. */
const skillPause = 5;
/** A skill is worth so many seconds of applause. */
const skillWorth = 3;

/** Rows of `skill_pk`, with the row of `skill_buff` that each brings, and how that changes the pace of who has it. */
const skills = [
  { id: 101 },
  { id: 201, buff: { id: 3, pace: 0.5 } },
  { id: 1101, buff: { id: 1, pace: 1.5 } },
  { id: 1201, buff: { id: 2, pace: 2 } },
];

const otherThan = (side: Side): Side => (side ? 0 : 1);

/**
 * A popularity battle between two seconds, move by move. Power decides: who has a twentieth more always wins, and luck
 * settles what is closer. The way there is left to chance, so that the lead changes hands.
 */
export function decideBattle(powers: [number, number], [first, last]: [number, number], chance: Chance) {
  const strength = (powers[0] / Math.max(1, powers[1])) * (0.96 + 0.08 * chance.next());
  const isWon = strength >= 1;
  // The winner ends clearly ahead, and the loser is never left with nothing.
  const lead = Math.min(0.25, 0.03 + Math.abs(strength / (1 + strength) - 0.5));
  const share = 0.5 + (isWon ? lead : -lead);

  const moves = applause(first, last, chance);
  castSkills(moves, first, last, chance);
  scale(moves, 0, allHeat * share);
  scale(moves, 1, allHeat * (1 - share));
  return { isWon, moves };
}

/** The crowds swell in turn. */
function applause(first: number, last: number, chance: Chance): Move[] {
  const start = chance.next() * 2 * Math.PI;
  return range(first, last).flatMap(second =>
    sides.map(side => {
      const swell = 1 + 0.6 * Math.sin(start + second / 3 + side * Math.PI);
      return { second, side, value: swell * (0.7 + 0.6 * chance.next()) };
    }),
  );
}

function castSkills(moves: Move[], first: number, last: number, chance: Chance) {
  const hands = sides.map(() => chance.some(skills, skills.length));
  let side: Side = chance.pick(sides);
  for (let second = first + 3; second < last - 3; second += skillPause) {
    const move = moves.find(move => move.second === second && move.side === side);
    const skill = hands[side].pop();
    if (move && skill) cast(skill, move, moves);
    side = otherThan(side);
  }
}

function cast({ id, buff }: (typeof skills)[number], move: Move, moves: Move[]) {
  move.skill = id;
  move.value += skillWorth;
  if (!buff) return;
  const side = buff.pace < 1 ? otherThan(move.side) : move.side;
  const end = move.second + (row('skill_buff', buff.id)?.time ?? 0);
  move.buff = { id: buff.id, side };
  for (const later of moves) {
    if (later.side === side && later.second > move.second && later.second <= end) later.value *= buff.pace;
  }
}

function scale(moves: Move[], side: Side, total: number) {
  const own = moves.filter(move => move.side === side);
  const factor = total / own.reduce((sum, { value }) => sum + value, 0);
  for (const move of own) move.value = Math.round(move.value * factor);
}
