/** The boardroom, with the chart of a department on its glass wall. */
import { circle, down, drawing, edged, group, outlined, oval, path, radial, random, rect, stroke } from '../../drawing';
import { cityWindow, officeChair, pendant, plant, roomShell } from '../../furniture';
import { all, gilt, sparkle } from '../../shapes';

/**
 * The connecting lines start from this height and the staff pass is painted at this size. The
 * frame of the chosen pass has its own fixed numbers, 20 px wider and 18 px higher, and must be
 * adjusted by hand when this changes.
 */
export const postSize = { width: 196, height: 214 };

/** By post: the middle of its box's upper edge. */
export const postPlaces: Record<number, [x: number, y: number]> = {
  6: [360, 112],
  3: [245, 368],
  5: [585, 368],
  1: [135, 624],
  2: [360, 624],
  4: [585, 624],
};

/**
 * Maps a post to the one above it. Post 6 has no entry because it is the top of the chart. Posts
 * on both sides need a place in postPlaces, or lines() fails while unpacking it.
 */
const superiors = { 3: 6, 5: 6, 1: 3, 2: 3, 4: 5 };

function lines() {
  const way = Object.entries(superiors).map(([post, superior]) => {
    const [[x, y], [fromX, fromY]] = [postPlaces[Number(post)], postPlaces[superior]];
    // Goes down from the superior's box, across 21 px above the lower box, and down into it. Both
    // ends lie 8 px inside the boxes, where a pass can cover them. Post 1 under post 3 gives M245
    // 574 V603 H135 V632; post 4 lies straight under 5, so its sideways step has no length.
    return `M${fromX} ${fromY + postSize.height - 8} V${y - 21} H${x} V${y + 8}`;
  });
  // Joined into one path, since two posts under one superior share their first stretch; stroked
  // separately, the translucent glow would be darker there.
  return stroke(way.join(''), '#ffcf4d40', 14) + stroke(way.join(''), '#ffe184', 5);
}

/**
 * The glass panel ends at y 858, which leaves 20 px below the lowest boxes (624 + 214 = 838). The
 * lines follow the panel and the glow so that neither veils them, and the plants follow the dark
 * band at the foot.
 */
export function boardroom() {
  const next = random('chart');
  return drawing(
    720,
    1280,
    roomShell(720, 1280, 1021, '#8a68e0', '#6a48b8') +
      cityWindow(0, 70, 720, 936, 1, 'boardroom') +
      rect(14, 96, 692, 762, down('#24124f59', '#24124fb3'), 26, outlined('#d9c6ffb3', 3)) +
      all(24, () => sparkle(30 + next() * 660, 110 + next() * 480, 3 + next() * 5, '#ffffff99')) +
      oval(360, 220, 220, 170, radial('#ffe18466', '#ffe18400')) +
      pendant(560, 150, '#ffb82e') +
      lines() +
      rect(0, 1160, 720, 120, down('#1f114200', '#1f1142cc')) +
      plant(44, 1270, 1.1) +
      plant(680, 1270, 1.1, '#ffd0e6'),
    { scale: 1.5 },
  );
}

/** A staff pass on its clip. */
export function staffPass() {
  // The shadow ends at y 214 and the card at 209, so 5 px of it show underneath. The dark window
  // ends at 184 and leaves a pale strip of 25 px at the foot.
  const { width, height } = postSize;
  return drawing(
    width,
    height,
    rect(3, 6, width - 6, height - 6, '#120a2e8c', 18) +
      rect(3, 2, width - 6, height - 7, down('#ffffff', '#d9c6ff'), 18) +
      rect(11, 10, width - 22, 174, down('#4a2fa0', '#24124f'), 12) +
      oval(width / 2, 100, 80, 76, radial('#b79bff59', '#b79bff00')),
  );
}

export const titlePlate = () =>
  drawing(
    180,
    42,
    path('M12 2 H168 L178 21 168 40 H12 L2 21Z', down('#5a35d0', '#2a1470'), edged(gilt, 3)) +
      circle(18, 21, 3, '#ffe184') +
      circle(162, 21, 3, '#ffe184'),
  );

export const emptyChair = () => drawing(128, 128, officeChair(64, 122, 1, '#8d74e0'));

/**
 * Nothing is filled, so what lies beneath stays visible. The outer frame is set in by 7 px, half
 * its line width of 14, to keep the glow within the picture.
 */
export const chosenPass = () =>
  drawing(
    216,
    232,
    rect(7, 7, 202, 218, 'none', 24, outlined('#ffe18459', 14)) +
      rect(9, 9, 198, 214, 'none', 22, outlined('#ffe184', 6)),
  );

/** Shines around a pass when somebody takes the post. */
export const welcome = () =>
  drawing(
    320,
    320,
    circle(160, 160, 160, radial('#ffd76acc', '#ffb82e00')) +
      all(12, i =>
        group(
          `rotate(${i * 30} 160 160)`,
          sparkle(160, i % 2 ? 24 : 44, i % 2 ? 22 : 12, i % 2 ? '#fff3b0' : '#ffb8dc'),
        ),
      ),
  );

/** Where the holder of the chosen post stands. */
export const alcove = () =>
  drawing(
    190,
    262,
    path('M2 260 V96 A93 93 0 0 1 188 96 V260Z', down('#ffb8dc', '#9b7bff 60', '#4a2fa0'), outlined('#ffcf4d', 3)) +
      circle(95, 104, 84, radial('#ffffffa6', '#ffffff00')) +
      sparkle(34, 96, 9) +
      sparkle(160, 70, 7),
  );
