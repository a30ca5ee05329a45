import { pictures } from '../declare';
import {
  across,
  circle,
  type Drawing,
  down,
  drawing,
  group,
  icon,
  oval,
  path,
  place,
  rect,
  stroke,
  times,
} from '../drawing';
import { deep, shade } from '../palette';
import { scene } from '../scenes';

/** Things of the live room: slot, then grade. */
const furniture: Record<number, string[]> = {
  2: ['bed', 'bed', 'bed'],
  3: ['teddy-bear', 'musical-score', 'cat-face'],
  4: ['window', 'window', 'window'],
  5: ['framed-picture', 'clapper-board', 'world-map'],
  6: ['potted-plant', 'optical-disk', 'crystal-ball'],
  7: ['light-bulb', 'crescent-moon', 'milky-way'],
};

const roomPlaces = ['room', 'garden', 'rooftop'];

const curtain = (tone: string) => {
  const side = times(4, i =>
    path(
      `M${i * 34} 12 H${i * 34 + 36} C${i * 26 + 36} 150 ${i * 26 + 30} 240 ${i * 18 + 26} 330 H${i * 18}Z`,
      across(deep(tone, 0.14), shade(tone, 0.2), deep(tone, 0.14)),
    ),
  ).join('');
  return drawing(
    420,
    340,
    side +
      group('translate(420 0) scale(-1 1)', side) +
      rect(0, 0, 420, 18, down('#ffe9b0', '#d99a4a'), 9) +
      times(9, i => circle(26 + i * 46, 18, 6, '#fff3cf')).join(''),
  );
};

const bedTones = ['#8fc4e8', '#ff9cc4', '#7a6be8'];

const bed = (grade: number) => {
  const tone = bedTones[grade - 1] ?? bedTones[0];
  return drawing(
    420,
    260,
    oval(210, 244, 200, 14, '#2a1a4f33') +
      path('M16 60 Q16 20 60 30 Q100 0 140 30 Q180 20 180 60 V220 H16Z', down(shade('#b98a66', 0.3), '#a8744f')) +
      rect(16, 150, 388, 76, down('#d9ab84', '#a8744f'), 14) +
      rect(30, 110, 360, 76, down('#ffffff', '#efe4fb'), 26) +
      rect(40, 84, 110, 56, '#ffffff', 24, 'stroke="#e0d0f2" stroke-width="3"') +
      path('M150 112 H366 Q396 112 396 142 V200 Q270 220 150 200Z', down(shade(tone, 0.35), tone)) +
      times(6, i => circle(190 + (i % 3) * 70, 142 + Math.floor(i / 3) * 34, 9, '#ffffff8c')).join('') +
      stroke('M150 114 Q164 156 150 198', '#ffffffb0', 7),
  );
};

/** A piece of the live room as it stands there; the picture of the background fills the stage. */
function roomPiece(slot: number, grade: number): Drawing {
  if (slot === 1) return scene(roomPlaces[grade - 1] ?? 'room', `room ${grade}`);
  if (slot === 2) return bed(grade);
  if (slot === 4) return curtain(['#cfe0ff', '#ffc4dc', '#8f7be8'][grade - 1] ?? '#ffc4dc');
  const name = furniture[slot]?.[grade - 1] ?? furniture[slot]?.[0] ?? 'potted-plant';
  return drawing(180, 190, oval(90, 176, 66, 9, '#2a1a4f33') + icon(name, 10, 8, 160));
}

const roomIcon = (id: number) => {
  const piece = roomPiece(Math.floor(id / 100), id % 100);
  const s = Math.min(100 / piece.width, 100 / piece.height);
  const [w, h] = [piece.width * s, piece.height * s];
  return drawing(112, 112, place(piece, (112 - w) / 2, (112 - h) / 2, w, h));
};

export default pictures({
  'res/Image/LiveDress/22011.png': () => roomPiece(2, 1),
  'res/Image/LiveDress/23010.png': () => roomPiece(3, 1),
  'res/Image/LiveDress/24010.png': () => roomPiece(4, 1),
  'res/Image/LiveDress/25010.png': () => roomPiece(5, 1),
  'res/Image/LiveDress/31001.png': () => roomPiece(1, 1),
  'res/Image/LiveDress/32001.png': () => roomPiece(2, 1),
  'res/Image/LiveDress/33001.png': () => roomPiece(3, 1),
  'res/Image/LiveDress/33010.png': () => roomPiece(3, 1),
  'res/Image/LiveDress/34001.png': () => roomPiece(4, 1),
  'res/Image/LiveDress/34010.png': () => roomPiece(4, 1),
  'res/Image/LiveDress/35001.png': () => roomPiece(5, 1),
  'res/Image/LiveDress/35010.png': () => roomPiece(5, 1),
  'res/Image/LiveDress/36001.png': () => roomPiece(6, 1),
  'res/Image/LiveDress/36010.png': () => roomPiece(6, 1),
  'res/Image/LiveDress/37001.png': () => roomPiece(7, 1),
  'res/Image/live_dress/icon_#.png': roomIcon,
  'res/Image/live_dress/image_#.png': roomIcon,
  'res/Image/live_dress/resources_#.png': id => roomPiece(Math.floor(id / 100), id % 100),
});
