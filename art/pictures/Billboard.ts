import { pictures } from '../declare';
import { circle, type Drawing, down, drawing, icon, oval, path, rect, text } from '../drawing';
import { banner, cardBack } from '../ornaments';
import { deep, veil } from '../palette';
import { nameOf } from '../rows';

/** A recommendation slot that waits for its star. */
function vacantSlot(id: number): Drawing {
  const [top, bottom, tone] = [
    ['#4a2aa8', '#ff7fb8', '#ffe08a'],
    ['#1f4fa8', '#6fe0e8', '#ffb3d4'],
    ['#7a2a8f', '#ffb35c', '#bfe6ff'],
  ][id % 3];
  const beam = (x: number, lean: number) =>
    path(`M${x} -4 L${86 + lean - 44} 206 H${86 + lean + 44}Z`, down('#ffffff8c', '#ffffff00'));
  return drawing(
    172,
    230,
    rect(0, 0, 172, 230, down(top, bottom)) +
      beam(20, -14) +
      beam(152, 14) +
      oval(86, 206, 62, 12, '#ffffff66') +
      circle(86, 84, 22, veil(deep(top, 0.4), 0.85)) +
      path('M86 108 C118 108 122 140 118 200 H54 C50 140 54 108 86 108Z', veil(deep(top, 0.4), 0.85)) +
      text(86, 168, '?', 52, tone, { rim: deep(top, 0.4) }) +
      icon('sparkles', 118, 44, 34) +
      icon('glowing-star', 22, 60, 26),
    { scale: 3 },
  );
}

const channels: Record<number, string> = {
  101: 'newspaper',
  102: 'fire',
  103: 'seedling',
  201: 'musical-notes',
  202: 'video-game',
  203: 'camping',
};

export default pictures({
  'res/Image/billboard/bg_image_#.png': id =>
    banner(
      ['dusk', 'stage', 'room', 'night', 'darkStudio', 'park'][Math.floor(id / 100) * 3 - 3 + (id % 100) - 1] ?? 'dusk',
      [channels[id] ?? 'star'],
      600,
      260,
      nameOf('billboard', id),
    ),
  'res/Image/billboard/frame_#.png': id => cardBack(2 + (id % 4), 300, 200),
  'res/Image/global/global_string_#.jpg': id => vacantSlot(id),
});
