import type { Opera, Picture } from '../../src/Modules/Config/Tables';

const white = '#ffffff';

export interface Person {
  name: string;
  img: Picture;
  /** Moves, for scenes that belong to one person alone. */
  figure?: Picture;
}

type Look = Partial<Omit<Opera, 'operaId' | 'index' | 'bg' | 'options'>> & { at?: string };
export type Line = Look & { speaker?: Person; choices?: Choice[] };
type Choice = [label: string, award: number, answer: Line[]];

export const streamer = (id: number, name: string): Person => ({
  name,
  img: `res/Image/Card/standing_${id}.png`,
  figure: `res/DragonBones/Opera/streamer_${id}.sk`,
});
export const soulMate = (id: number, name: string): Person => ({
  name,
  img: `res/Image/SoulMate_Appearance/path_${10 * id + 2}.png`,
  figure: `res/DragonBones/Opera/soulMate_${id}.sk`,
});

/** A line of somebody who stands on the stage. */
export const say = (speaker: Person, des: string, look: Look = {}): Line => ({
  speaker,
  name: speaker.name,
  des,
  ...look,
});

/** A line of the player, whose own figure appears. */
export const me = (des: string, look: Look = {}): Line => ({ name: '我', roleIcon: 'self', des, ...look });

/** A line without a speaker. */
export const tell = (des: string, look: Look = {}): Line => ({
  des,
  desAlign: 0,
  desColor: white,
  desBg: 'res/Image/Opera/narration.png',
  ...look,
});

/** A line that the player answers. Each answer has its own sequel, and then the story goes on. */
export const ask = (line: Line, ...choices: Choice[]): Line => ({ ...line, choices });

export const sound = (soundType: number) => ({ music: { soundType } });
export const music = (musicType: number) => ({ music: { musicType } });

/** Cuts to another place with a cross-fade. */
export const cut = (at: string) => ({ at, bgAni: 2, bgTime: 600 });

/** Everybody who speaks. */
const castOf = (lines: Line[]): Person[] =>
  lines.flatMap(({ speaker, choices = [] }) => [
    ...(speaker ? [speaker] : []),
    ...choices.flatMap(([, , answer]) => castOf(answer)),
  ]);

/** Where a scene has come to: the place, and who stands there on the left and on the right. */
interface Stage {
  place: string;
  people: (Person | undefined)[];
  latest: number;
}

const empty = (place: string): Stage => ({ place, people: [undefined, undefined], latest: 1 });

/** Whoever arrives takes the place of the one who has been there longer. */
function enter({ place, people, latest }: Stage, person: Person): Stage {
  return { place, people: people.with(1 - latest, person), latest: 1 - latest };
}

/**
 * A scene at a place. Somebody who has it to themselves moves. Otherwise the last two speakers stay on the stage.
 * Places are pictures in res/Image/Opera/.
 */
export function scene(operaId: number, place: string, ...lines: Line[]): Opera[] {
  const steps: Opera[] = [];
  const isSolo = new Set(castOf(lines)).size === 1;
  let index = 0;

  const play = ([line, ...rest]: Line[], before: Stage) => {
    if (!line) return;
    const { speaker, choices, at, ...step } = line;
    let stage = at ? empty(at) : before;
    const arrives = speaker && !stage.people.includes(speaker);
    if (arrives) stage = enter(stage, speaker);
    const [left, right] = stage.people;
    const figure = (person: Person | undefined, side: 1 | 2) => ({
      img: person?.img ?? '',
      // Faces stay in the light. A voice without one goes dark while it is silent.
      gray: speaker && person !== speaker && !person?.figure ? 1 : 0,
      in: arrives && person === speaker ? side : 0,
    });

    const row: Opera = {
      operaId,
      index: ++index,
      bg: `res/Image/Opera/${stage.place}.jpg`,
      desBg: 'res/Image/Opera/dialog.png',
      nameColor: white,
      ...(isSolo
        ? left && { skAmi: left.figure }
        : { roleArr: [figure(left, 1), figure(undefined, 1), figure(right, 2)] }),
      ...step,
    } as Opera;
    steps.push(row);
    if (!choices) return play(rest, stage);
    row.options = choices.map(([label, award, answer]) => {
      const start = index + 1;
      play([...answer, ...rest], stage);
      // A number that is missing ends the story.
      index++;
      return [label, start, award];
    });
  };

  play(lines, empty(place));
  return steps;
}
