import type { Drawing } from '../drawing';
import type { Look } from '../figures/look';
import { sway } from './acts';
import { figureSkeleton, type Skeleton } from './figure';

/** Somebody behind a counter who holds a thing up and waves it. It is drawn upside down, `reach` from the elbow. */
export function holdingUp(look: Look, thing: Drawing, reach: number): Skeleton {
  const { file, pieces } = figureSkeleton(look, 620, 1.1);
  const [idle] = file.clips;
  const raised = (degrees: number, by: number) => ({ rotation: sway(0, idle.ms, idle.ms, degrees, degrees + by) });
  const held = { name: 'thing', bone: 'foreRight', skin: 'own', skins: { own: { frame: 'thing', y: reach } } };
  const hand = file.slots.findIndex(({ name }) => name === 'foreRight');
  return {
    pieces: { ...pieces, thing },
    file: {
      ...file,
      slots: file.slots.toSpliced(hand, 0, held),
      clips: [{ ...idle, bones: { ...idle.bones, armRight: raised(-16, -4), foreRight: raised(-128, -14) } }],
    },
  };
}
