/** The stages of the fans show and the team show, and the crowd before them. */
import { across, circle, down, drawing, outlined, oval, path, radial, random, rect, stroke, text } from '../../drawing';
import { fullFigure } from '../../figures/figure';
import { colour, deep, shade, veil } from '../../palette';
import { stranger } from '../../people';
import { all, at, brass, glow, mirrored, sparkle, star } from '../../shapes';
import { bulb, confetti, fan, glitter, neon, party, podium, truss } from '../../stage';

/**
 * The highlight's place and size are fractions of the radius, so balloons of different sizes look
 * lit from the same side: with r 30 it sits 10.5 left of the centre and 12.6 above it.
 */
const balloon = (x: number, y: number, r: number, tone: string) =>
  circle(x, y, r, down(shade(tone, 0.45), tone, deep(tone, 0.22))) +
  at(x - r * 0.35, y - r * 0.42, oval(0, 0, r * 0.26, r * 0.15, '#ffffffb3'), 1, -35);

/**
 * Later shapes are painted over earlier ones, so lower rows hang in front of upper ones. The
 * random numbers are drawn in the order x, y, radius; swapping these arguments would rearrange the
 * whole tower.
 */
function balloonTower() {
  const next = random('balloons');
  const tones = ['#ff7fb8', '#fff0f7', '#ffc94d', '#c9a2ff', '#ff9fcb'];
  return all(24, i => {
    // The reach grows with the index rather than the row, so the tower flares towards its foot:
    // before the random shift, balloon 0 stands 26 left of the middle and balloon 23, in row 7,
    // stands 60.5 right of it.
    const [row, reach] = [Math.floor(i / 3), 26 + i * 1.5];
    return balloon(
      44 + ((i % 3) - 1) * reach + next() * 14,
      560 + row * 42 + next() * 16,
      22 + next() * 12,
      tones[(i * 3) % 5],
    );
  });
}

const curtain = () =>
  all(5, i => {
    // Counting down puts the fold farthest from the edge first, at 152 on top and 44 at the tie,
    // and paints the one at the edge last, over the others.
    const [top, waist] = [(4 - i) * 38, (4 - i) * 11];
    // Folds are 46 wide at the top but 38 apart, and 18 wide at the tie but 11 apart. Keep the
    // widths above the distances, or the wall shows through.
    const fold = `M${top - 6} 0 h46 C${top + 40} 300 ${waist + 60} 440 ${waist + 14} 520 L${waist + 34} 850 h-30 L${waist - 4} 520 C${waist + 10} 400 ${top - 6} 280 ${top - 6} 0Z`;
    // The tie covers 508 to 526, which hides the sharp pinch of the folds at 520.
    return path(fold, across('#8f1257', '#f0418f', '#a3175f'));
  }) + rect(-6, 508, 72, 18, brass, 9);

/** Points on the outline of a heart, which is about 32 wide. */
function onHeart(part: number, size: number): [number, number] {
  const angle = part * 2 * Math.PI;
  // Part 0 gives a depth of 5, the notch, and part 0.5 gives -17, the tip. The next line subtracts
  // it because y grows downwards: at size 10 the notch lies at 450 and the tip at 670.
  const depth = 13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle) - Math.cos(4 * angle);
  return [360 + 16 * Math.sin(angle) ** 3 * size, 500 - depth * size];
}
/**
 * Number pairs after the first are read as straight lines in SVG, so ninety points pass for a
 * curve. The last part is 89/90, and Z closes the gap.
 */
const heartOutline = (size: number) => `M${all(90, i => `${onHeart(i / 90, size).map(v => v.toFixed(1))} `)}Z`;

/**
 * Painted from back to front. The bulbs run at size 15.3, midway between the hearts of 16.6 and
 * 14, so all three sizes must change together. The golden cord advances 122 per swag from -6,
 * which is why the stars hang at 116, 238 and so on, where two swags meet.
 */
export const fansStage = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 860, down('#2a1260', '#6a2aa8 45', '#c24fb0')) +
      all(12, i => rect(i * 60 + 22, 0, 16, 860, '#ffffff0d')) +
      glow(360, 520, 400, '#ff8fc4', 0.7) +
      path(heartOutline(16.6), down('#ff77b4', '#d42f8f'), outlined('#ffe184', 6)) +
      path(heartOutline(14), down('#8f2fb8', '#e0509f'), outlined('#ffe184', 4)) +
      all(56, i => bulb(...onHeart(i / 56, 15.3), 5)) +
      neon(heartOutline(10.6), '#ff9cc8', 6) +
      glitter('fans', 34, 200, 820) +
      rect(0, 840, 720, 440, down('#7a35b8', '#35186f 40', '#1c1040')) +
      rect(0, 838, 720, 5, '#ffb3dc') +
      podium(360, 920, 250, '#ff6fae') +
      mirrored(360, curtain() + balloonTower()) +
      all(6, i =>
        path(`M${i * 120 - 6} 0 h132 v176 q-66 62 -132 0Z`, down('#35125f 55', '#b81f6e'), outlined('#ffd76a', 0)),
      ) +
      stroke(`M-6 176 ${all(6, () => 'q63 60 122 0 ')}`, '#ffd76a', 4) +
      all(
        5,
        i =>
          stroke(`M${116 + i * 122} 178 v${40 + (i % 2) * 26}`, '#ffd76a', 2) +
          star(116 + i * 122, 228 + (i % 2) * 26, 15, brass),
      ),
  );

/** Bars of light that dance to the music. */
function equalizer(left: number, tone: string) {
  // The colour doubles as the generator's name, so the halves of the arena ask for different
  // sequences.
  const next = random(tone);
  return all(10, column => {
    const count = 7 + Math.floor(next() * 11);
    // Bars fade as they climb: in a column of ten the lowest has opacity 0.75 and the highest
    // 0.21. Ten columns end 346 from the left value, which keeps them within half of the 720 wide
    // stage.
    return all(count, i =>
      rect(left + 14 + column * 34, 764 - i * 24, 26, 17, veil(tone, 0.75 - (0.6 * i) / count), 4),
    );
  });
}

/**
 * Drawn for the left side only; the arena mirrors it about 360.
 */
const speaker = () =>
  rect(-14, 690, 72, 150, down('#3b2a78', '#1f1447'), 8, outlined('#8f7fd0', 2)) +
  [728, 794].map(y => circle(22, y, 25, '#150d33', outlined('#8f7fd0', 3)) + circle(22, y, 9, '#6a58b8')).join('');

/** A stage for two: rose on the left, blue on the right. */
export const arena = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 800, across('#8a1f7a', '#3a1f8f', '#14509f')) +
      rect(0, 0, 720, 800, down('#150d3aff', '#150d3a33 45', '#150d3a00')) +
      all(12, i => at(360, 440, path('M0 0 L-46 -430 H46Z', down('#ffffff00', '#ffffff2e')), 1, i * 30)) +
      glow(170, 560, 260, '#ff5fa2') +
      glow(550, 560, 260, '#3fc1ff') +
      equalizer(0, '#ff8fc4') +
      equalizer(358, '#7fe3ff') +
      glow(360, 400, 230, '#ffd76a', 0.6) +
      star(360, 410, 196, '#ffd76a26', outlined('#ffd76a40', 26)) +
      star(360, 410, 196, 'none', outlined('#fff1b8', 6)) +
      star(360, 410, 112, down('#fffbe0', '#ffb82e'), outlined('#ffffff', 5)) +
      confetti('arena', 44, 720, 700) +
      truss(190) +
      all(6, i => rect(42 + i * 120, 208, 36, 28, '#2a1a5f', 8, outlined('#8f7fd0', 2)) + bulb(60 + i * 120, 238, 9)) +
      rect(0, 790, 720, 490, down('#43289a', '#241458 35', '#150d33')) +
      neon('M0 790 H360', '#ff5fa2', 5) +
      neon('M360 790 H720', '#3fc1ff', 5) +
      mirrored(360, speaker()) +
      podium(180, 852, 150, '#ff6fae') +
      podium(540, 852, 150, '#3fb4ff'),
  );

/** A row of fans from behind; the second is nearer. */
export function crowd(row: number) {
  const next = random(`crowd ${row}`);
  const dark = row === 1 ? '#35196f' : '#1a0e3d';
  // Row 1 is shifted by 22 so that its heads don't line up with those of row 0. Its fans 1, 5 and
  // 9 get the last flag. The generator itself is handed on, so whatever a fan draws from it
  // changes the fans after it.
  const fans = all(11, i => fan(14 + row * 22 + i * 70, 126 + next() * 22, next, dark, row === 1 && i % 4 === 1));
  // The solid band in the row's own tone covers the lower ends of the figures and joins them into
  // one mass.
  return drawing(780, 320, fans + rect(0, 220, 780, 100, dark));
}

/**
 * Four translucent wedges lie on top of each other, from 49 to 91 wide at the bottom, so the light
 * is strongest in the core, where they all overlap.
 */
export const beam = () =>
  drawing(
    95,
    250,
    all(4, i =>
      path(
        `M${46 - i * 0.4} 0 H${49 + i * 0.4} L${72 + i * 7} 250 H${23 - i * 7}Z`,
        down('#fff3dc26', '#ffd0f00d 60', '#ffd0f000'),
      ),
    ),
  );

/** The band on which a show is announced. */
export const banner = () =>
  drawing(
    720,
    380,
    path('M0 70 L720 30 V310 L0 350Z', across('#3fc1ff00', '#3fc1ffcc', '#ffd76acc')) +
      path('M0 56 L720 76 V330 L0 310Z', across('#ffd76acc', '#ff5fa2cc', '#ff5fa200')) +
      rect(0, 80, 720, 224, across('#4f24c9', '#c2309f', '#4f24c9')) +
      oval(360, 180, 330, 100, radial('#ffb3dcb3', '#ffb3dc00')) +
      all(9, i => path(`M${i * 90 - 20} 304 l60 -224 h26 l-60 224Z`, '#ffffff12')) +
      [80, 304]
        .map(y => rect(0, y - 11, 720, 22, down('#ffd76a', '#e08a1f')) + all(20, i => bulb(18 + i * 36, y, 5)))
        .join('') +
      mirrored(360, star(84, 170, 34, brass, outlined('#ffffff', 3)) + sparkle(36, 128, 14) + sparkle(128, 122, 10)) +
      rect(250, 44, 220, 62, down('#ff6f9c', '#e0245f'), 31, outlined('#ffffff', 4)) +
      circle(284, 75, 9, '#ffffff') +
      text(374, 87, '即将开播', 32, colour.white),
  );

/** Where a team waits for its turn. */
export const backstage = () =>
  drawing(
    572,
    404,
    rect(0, 0, 572, 404, down('#2a1260', '#5a2aa8 62', '#241250 70', '#1c1040'), 20) +
      [146, 426]
        .map((x, i) => glow(x, 200, 140, party[i * 2], 0.6) + oval(x, 278, 104, 18, down('#ffffff', party[i * 2])))
        .join('') +
      glitter('backstage', 16, 20, 250, 560) +
      neon('M236 196 h22 l12 -30 l18 58 l16 -44 l10 16 h22', '#ffd76a', 4),
  );

/** Whoever could stand on the second platform, as a shadow. */
export function partnerWanted() {
  const { width, height, svg } = fullFigure(stranger('partner', false, { pose: 'cheer' }), false);
  // Each fill and stroke becomes one dark tone, except "none": without that exception, shapes that
  // are mere outlines would turn into solid patches. Attributes such as stroke-width don't match
  // and keep their values.
  const shadow = svg.replace(/(fill|stroke)="(?!none)[^"]+"/g, '$1="#1d1466"');
  // The question mark is added after the recolouring, or it would vanish into the shadow.
  return drawing(width, height, shadow + text(width / 2, 190, '?', 150, '#8fe0ff', { rim: '#1d1466' }), { scale: 0.8 });
}
