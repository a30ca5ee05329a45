import { random, times } from '../../art/drawing';
import { gloss } from '../../art/palette';
import { Box } from './engine';
import { keys, type Moves, motion } from './motion';
import { Piece } from './pieces';

const chance = random('confetti');
const between = (least: number, most: number) => Math.round(least + chance() * (most - least));
const tones = Object.keys(gloss).filter(tone => tone !== 'grey' && tone !== 'lilac');
const scraps = times(24, i => ({ compId: 900 + i, kind: `scrap_${tones[i % tones.length]}` }));

/** Up from behind a title in the middle of the stage, and down again. */
function flight(): Moves[number] {
  const [x, top, turn, end] = [between(-20, 740), between(40, 420), between(0, 360), between(22, 42) / 10];
  return {
    x: [
      [0, 360, 'quintOut'],
      [0.8, x, 'sineInOut'],
      [end, x + between(-80, 80)],
    ],
    y: [
      [0, 470, 'quintOut'],
      [0.7, top, 'sineInOut'],
      [end, 1320],
    ],
    rotation: keys(0, turn, end, turn + between(-900, 900)),
  };
}
/** Goes with `Confetti`: `this.popping.play()`. */
export const popping = motion('popping', Object.fromEntries(scraps.map(({ compId }) => [compId, flight()])));

/** For a moment to celebrate. It lies over everything, and shows only while `popping` plays. */
export const Confetti = () => (
  <Box mouseThrough>
    {scraps.map(scrap => (
      <Piece {...scrap} y={-60} anchorX={0.5} anchorY={0.5} mouseEnabled={false} />
    ))}
  </Box>
);
