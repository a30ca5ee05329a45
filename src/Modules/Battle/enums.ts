/** What a battle is fought for. */
export enum BattleType {
  slot = 1,
  guildKick = 2,
  promotion = 3,
  club = 4,
}

/** The player's side is the left one. */
export enum Camp {
  own = 1,
  enemy = 2,
}

/** How a side's crowd feels about the scores. */
export enum Mood {
  tied = 0,
  leading = 1,
  trailing = 2,
}

/** Whom a skill's effect is shown on. */
export enum EffectTarget {
  caster = 1,
  other = 2,
}

/** The row of `global` with the milliseconds of a battle, its face-off included. */
export const battleLengthRow = 122;

/** Milliseconds. */
export const faceOffTime = 2000;

export const heatBarWidth = 560;

/** Of one side of the screen. */
export const sideWidth = 360;
