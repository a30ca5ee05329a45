/*
 * Binds the pictures of the billboard to their paths. Most are drawn by the posters module, some
 * are ready-made lettering, signs and medals, and the placeholder for a recommendation slot is
 * drawn here. Where a path has a #, its number is handed to the function: frame and vacant need
 * one that their table of themes knows, while vacantSlot takes any whole number from 0 up.
 */
import { lettering, pictures, sign } from '../declare';
import { circle, type Drawing, down, drawing, icon, oval, path, rect, text } from '../drawing';
import { medal, ribbonWords } from '../ornaments';
import { deep, veil } from '../palette';
import * as posters from './Billboard/posters';

/** A recommendation slot that waits for its star. */
function vacantSlot(id: number): Drawing {
  // The remainder picks one of three colour sets, so the colours repeat: 4 gives 1, the blue set,
  // just as 1 and 7 do.
  const [top, bottom, tone] = [
    ['#4a2aa8', '#ff7fb8', '#ffe08a'],
    ['#1f4fa8', '#6fe0e8', '#ffb3d4'],
    ['#7a2a8f', '#ffb35c', '#bfe6ff'],
  ][id % 3];
  // Starts as a point above the upper edge and is 88 wide at y 206. The beam from x 20 lands
  // between 28 and 116, its partner between 56 and 144, so they cross over the spot of light.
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

export default pictures({
  'res/Image/Billboard/tjw_01_bg.png': posters.wall,
  'res/Image/billboard/bg_image_#.png': posters.vacant,
  'res/Image/billboard/frame_#.png': posters.frame,
  'res/Image/Billboard/showcase.png': posters.showcase,
  'res/Image/Billboard/duel.png': posters.duel,
  'res/Image/Billboard/won.png': () => ribbonWords('争夺成功', 'rose', 'gold'),
  'res/Image/Billboard/trophy.png': posters.trophy,
  'Billboard/card.png': posters.card,
  'Billboard/shade.png': posters.shade,
  'Billboard/nobody.png': posters.nobody,
  'Billboard/vacancy.png': lettering('虚位以待', 'gold', 52),
  'Billboard/shield.png': sign('shield'),
  'Billboard/fight.png': sign('crossed-swords'),
  'Billboard/award_1.png': () => medal('crown', '#b06bff'),
  'Billboard/award_2.png': () => medal('crossed-swords', '#ff5470'),
  'Billboard/award_3.png': () => medal('rocket', '#4fb2ff'),
  'res/Image/global/global_string_#.jpg': id => vacantSlot(id),
});
