/** The houses of the city and the rooms of the company. */
import {
  circle,
  type Drawing,
  down,
  drawing,
  icon,
  oval,
  path,
  random,
  rect,
  stroke,
  text,
  textWidth,
  times,
} from './drawing';
import { deep, mix, shade, veil } from './palette';

export interface Building {
  name: string;
  wall: string;
  roof: string;
  icon: string;
  width?: number;
  height?: number;
}

/** By the ids of the main screen's rows. */
export const buildings: Record<number, Building> = {
  27: { name: '公会', wall: '#ff9a7a', roof: '#e0556b', icon: 'crossed-flags', height: 380 },
  41: { name: '推荐位', wall: '#8f6bf0', roof: '#ff5fa2', icon: 'placard', height: 420 },
  42: { name: '交易所', wall: '#5f8bea', roof: '#22aef5', icon: 'balance-scale', height: 400 },
  43: { name: '豪车', wall: '#5a4aa8', roof: '#3fd0e0', icon: 'racing-car', width: 320, height: 280 },
  44: { name: '部门', wall: '#6fb4e8', roof: '#4f7be0', icon: 'office-building', height: 460 },
  45: { name: '培训', wall: '#f2b46a', roof: '#e08a2f', icon: 'graduation-cap', height: 320 },
  46: { name: '才艺', wall: '#f08fc0', roof: '#a84fd0', icon: 'performing-arts', width: 300, height: 330 },
  47: { name: '跨服', wall: '#62c2b4', roof: '#2f9a8c', icon: 'globe-with-meridians', height: 400 },
  48: { name: '彩票', wall: '#ffcf6a', roof: '#f08f2f', icon: 'slot-machine', height: 300 },
  50: { name: '游艇', wall: '#8fd0f0', roof: '#3f8fd8', icon: 'motor-boat', width: 320, height: 270 },
};

const others = ['#8f6bf0', '#5f8bea', '#f08fc0', '#62c2b4', '#f2b46a', '#6fb4e8'];
export const buildingOf = (id: number, name = ''): Building =>
  buildings[id] ?? {
    name,
    wall: others[id % 6],
    roof: deep(others[(id + 2) % 6], 0.15),
    icon: 'star',
    height: 300 + (id % 4) * 40,
  };

/** The house of recommendations: a tower around a large screen, which the game fills. */
const billboard = ({ wall, roof, width: w = 390, height: h = 520 }: Building) =>
  drawing(
    w,
    h,
    oval(w / 2, h - 8, w * 0.48, 9, '#2a1a4f40') +
      rect(14, 60, w - 28, h - 68, down(shade(wall, 0.22), wall, deep(wall, 0.25)), 18) +
      times(3, i =>
        path(
          `M${w * (0.25 + i * 0.25)} 4 l9 20 22 3 -16 15 4 22 -19 -11 -19 11 4 -22 -16 -15 22 -3z`,
          down('#fff6b8', '#ffb52e'),
        ),
      ).join('') +
      rect(0, 66, w, h * 0.66, roof, 20) +
      rect(10, 76, w - 20, h * 0.66 - 20, down('#2a1a5c', '#5a34a8'), 12) +
      times(
        13,
        i =>
          circle(14 + (i * (w - 28)) / 12, 71, 4, i % 2 ? '#fff3b0' : '#ffffff') +
          circle(14 + (i * (w - 28)) / 12, 61 + h * 0.66, 4, i % 2 ? '#ffffff' : '#fff3b0'),
      ).join('') +
      times(4, i =>
        rect(40 + i * ((w - 80) / 4), h * 0.66 + 90, (w - 80) / 4 - 12, 46, down('#fff8d8', '#ffd98a'), 8),
      ).join(''),
  );

/** A house with lit windows, awning, door, and its sign on the roof. */
export function building(house: Building): Drawing {
  const { name, wall, roof, icon: sign, width = 250, height = 360 } = house;
  if (sign === 'placard') return billboard(house);
  const next = random(name + width);
  const [w, h] = [width, height];
  const top = name ? 108 : 68;
  const right = w - 16;
  const columns = Math.floor((w - 60) / 44);
  const left = (w - columns * 44) / 2;
  const rows = Math.max(1, Math.floor((h - top - 130) / 50));
  const windows = times(rows * columns, i => {
    const x = left + (i % columns) * 44 + 7;
    const y = top + 38 + Math.floor(i / columns) * 50;
    const lit = next() > 0.3;
    return (
      rect(x, y, 30, 34, lit ? down('#fff8d8', '#ffd98a') : down(deep(wall, 0.35), deep(wall, 0.5)), 7) +
      rect(x, y + 30, 30, 5, veil('#ffffff', 0.6), 2)
    );
  }).join('');
  const signWidth = Math.max(96, textWidth(name, 28) + 44);
  const awning = times(6, i =>
    path(`M${w / 2 - 60 + i * 20} ${h - 94} h20 v16 a10 10 0 0 1 -20 0z`, i % 2 ? '#ffffff' : roof),
  ).join('');
  return drawing(
    w,
    h,
    oval(w / 2, h - 8, w * 0.48, 9, '#2a1a4f40') +
      rect(16, top, w - 32, h - top - 8, down(shade(wall, 0.22), wall, deep(wall, 0.18)), 14) +
      rect(16, top, (w - 32) * 0.24, h - top - 8, '#ffffff24', 14) +
      path(
        `M4 ${top + 20} Q4 ${top - 14} 36 ${top - 14} H${w - 36} Q${w - 4} ${top - 14} ${w - 4} ${top + 20}Z`,
        down(shade(roof, 0.3), roof),
      ) +
      stroke(`M30 ${top - 5} H${w - 30}`, '#ffffff80', 4) +
      windows +
      rect(w / 2 - 32, h - 84, 64, 76, down('#fff3c4', '#ffcf7a'), 8) +
      stroke(`M${w / 2} ${h - 80} V${h - 10}`, deep(wall, 0.3), 3) +
      awning +
      circle(34, h - 24, 17, '#5fc48f') +
      circle(right - 14, h - 24, 17, '#5fc48f') +
      circle(50, h - 18, 11, '#7fdcaa') +
      (name
        ? stroke(`M${w / 2 - 30} ${top - 12} V70 M${w / 2 + 30} ${top - 12} V70`, deep(roof, 0.3), 6) +
          rect((w - signWidth) / 2, 40, signWidth, 50, '#ffffff', 25, `stroke="${roof}" stroke-width="5"`) +
          text(w / 2, 75, name, 28, deep(roof, 0.25))
        : '') +
      icon(sign, w / 2 - 27, name ? -6 : 2, 54),
  );
}

/** A cut-open room of the company, with the people's work in it. */
export function department(name: string, wall: string, things: string[]): Drawing {
  return drawing(
    320,
    240,
    rect(
      4,
      22,
      312,
      212,
      down(mix(wall, '#ffffff', 0.7), mix(wall, '#ffffff', 0.35)),
      18,
      `stroke="${wall}" stroke-width="7"`,
    ) +
      rect(8, 186, 304, 44, down(shade(wall, 0.1), deep(wall, 0.15)), 12) +
      rect(28, 56, 74, 62, down('#a8e0ff', '#e8f8ff'), 8, 'stroke="#fff" stroke-width="6"') +
      things.map((thing, i) => icon(thing, 30 + i * 90, 112, 84)).join('') +
      (name ? rect(95, 2, 130, 44, wall, 22, 'stroke="#fff" stroke-width="4"') + text(160, 33, name, 25, '#fff') : ''),
  );
}
