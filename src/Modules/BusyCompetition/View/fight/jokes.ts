import { EnumBusyBuffType as Buff } from '../../enums';

/** A row of `Animation` at a fighter's centre, or `beside` it: outward and up. */
export interface Sign {
  film: number;
  frames: number;
  pivot: [x: number, y: number];
  beside?: [x: number, y: number];
}

export const signs: Partial<Record<Buff, Sign>> = {
  [Buff.Debuf_HpDown]: { film: 241, frames: 12, pivot: [40, 40] },
  [Buff.Debuf_AtkDown]: { film: 244, frames: 10, pivot: [20, 40], beside: [35, 80] },
  [Buff.Addbuf_HpUp]: { film: 245, frames: 12, pivot: [40, 40] },
  [Buff.Addbuf_AtkUp]: { film: 243, frames: 10, pivot: [20, 40], beside: [35, 80] },
  [Buff.Addbuf_Revive]: { film: 242, frames: 13, pivot: [128, 128] },
};

/** A skeleton that comes in its action "run" and does its work in "atk". */
export interface Joke {
  prop: string;
  /** Milliseconds of the two actions. */
  run: number;
  atk: number;
  /** What the fighter does during each. */
  acts: [run: string | null, atk: string];
  /** It goes to the target and leaves this sign there. Any other joke stays with its user. */
  harm?: Buff;
  /** It starts half way, and stops this far before the target. */
  gap?: number;
}

export const jokes = {
  [Buff.Debuf_HpDown]: { prop: 'banana', run: 900, atk: 1500, acts: [null, 'lose5'], harm: Buff.Debuf_HpDown },
  [Buff.Debuf_AtkDown]: { prop: 'coldJoke', run: 1100, atk: 1900, acts: [null, 'hurt'], harm: Buff.Debuf_AtkDown },
  [Buff.Debuf_Dog]: { prop: 'dog', run: 700, atk: 1000, acts: [null, 'hurt'], harm: Buff.Debuf_HpDown, gap: 50 },
  [Buff.Addbuf_HpUp]: { prop: 'drink', run: 1100, atk: 700, acts: [null, 'cheer'] },
  [Buff.Addbuf_AtkUp]: { prop: 'warSong', run: 400, atk: 1800, acts: [null, 'win'] },
  [Buff.Addbuf_Revive]: { prop: 'amulet', run: 1700, atk: 1000, acts: ['lose6', 'cheer'] },
} satisfies Partial<Record<Buff, Joke>>;

export const propPath = (prop: string) => `res/DragonBones/Skill/${prop}.sk` as const;
