import type { Opera, Picture } from '../../src/Modules/Config/Tables';

const white = '#ffffff';

export interface Person {
  name: string;
  img: Picture;
}

type Look = Partial<Omit<Opera, 'operaId' | 'index' | 'bg' | 'options'>> & { at?: string };
type Line = Look & { speaker?: Person; choices?: Choice[] };
type Choice = [label: string, award: number, answer: Line[]];

export const streamer = (id: number, name: string): Person => ({ name, img: `res/Image/Card/bigImg_${id}.png` });
export const soulMate = (id: number, name: string): Person => ({
  name,
  img: `res/Image/SoulMate_Appearance/path_${10 * id + 2}.png`,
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

/** A line that the player answers; each answer has its own sequel, and then the story goes on. */
export const ask = (line: Line, ...choices: Choice[]): Line => ({ ...line, choices });

export const sound = (soundType: number) => ({ music: { soundType } });
export const music = (musicType: number) => ({ music: { musicType } });

/** Cuts to another place with a cross-fade. */
export const cut = (at: string) => ({ at, bgAni: 2, bgTime: 600 });

/**
 * A scene at a place. The last two speakers stay on the stage, and who isn't speaking stands in the dark.
 * Places are pictures in res/Image/Opera/.
 */
export function scene(operaId: number, place: string, ...lines: Line[]): Opera[] {
  const steps: Opera[] = [];
  const stage: (Person | undefined)[] = [];
  let last = 1;

  const figures = (speaker?: Person) => {
    const arrives = speaker && !stage.includes(speaker);
    if (arrives) {
      last = 1 - last;
      stage[last] = speaker;
    }
    return [stage[0], undefined, stage[1]].map((person, slot) => ({
      img: person?.img ?? '',
      gray: person === speaker ? 0 : 1,
      in: arrives && person === speaker ? (slot ? 2 : 1) : 0,
    })) as Opera['roleArr'];
  };

  const play = (line: Line) => {
    const { speaker, choices, at, ...step } = line;
    if (at) {
      place = at;
      stage.length = 0;
      last = 1;
    }
    const row: Opera = {
      operaId,
      index: steps.length + 1,
      bg: `res/Image/Opera/${place}.jpg`,
      desBg: 'res/Image/Opera/dialog.png',
      nameColor: white,
      roleArr: figures(speaker),
      ...step,
    };
    steps.push(row);
    if (choices) answer(row, choices);
  };

  /** Answers lie one behind the other, so each but the last leads past the others with a button. */
  const answer = (question: Opera, choices: Choice[]) => {
    const ends: Opera[] = [];
    question.options = choices.map(([label, award, sequel]) => {
      const start = steps.length + 1;
      sequel.forEach(play);
      ends.push(steps.at(-1)!);
      return [label, start, award];
    });
    for (const end of ends.slice(0, -1)) end.options = [['继续', steps.length + 1, 0]];
  };

  lines.forEach(play);
  return steps;
}
