import { pictures, piece } from '../declare';
import { circle, group, icon, stroke, times } from '../drawing';
import { film, polar, rose, sparkle, wave } from '../films';
import { veil } from '../palette';

export default pictures(
  {
    'Boss/banquet_new_002.png': piece('btn_sky'),
    'Boss/banquet_new_003.png': piece('btn_grey'),
  },
  film('Boss/Sea/light', 256, 400, sparkle('#e8fbff', 20)),
  film('Boss/Sea/dolphin', 256, 400, (t, w, h) =>
    t > 0.9
      ? ''
      : group(
          `translate(${((t * 2 - 0.9) * w * 0.7).toFixed(1)} ${(-Math.sin(t * 3.3) * h * 0.35 + 60).toFixed(1)}) rotate(${Math.round(-50 + t * 110)}) scale(-1 1)`,
          icon('dolphin', -55, -55, 110),
        ),
  ),
  film('Boss/Sea/wave', 200, 90, (t, w) =>
    times(3, i =>
      stroke(
        `M${-w * 0.9 + i * 14} ${i * 18 - 14 + 6 * wave(t)} q${w * 0.3} ${-16 - 8 * wave(t + i / 3)} ${w * 0.6} 0 t${w * 0.6} 0 t${w * 0.5} 0`,
        '#ffffffb0',
        6 - i,
      ),
    ).join(''),
  ),
  film('Boss/Sea/bird', 120, 120, (t, _w, h) =>
    group(
      `translate(0 ${(wave(t) * h * 0.2).toFixed(1)}) scale(1 ${(0.8 + 0.3 * wave(t)).toFixed(2)})`,
      icon('dove', -40, -40, 80),
    ),
  ),
  film('Boss/Skill/Boss/boss_guiji', 256, 400, (t, w, h) =>
    group(
      `rotate(${t * 360})`,
      times(6, i =>
        circle(...(polar(i * 0.5, Math.min(w, h) * 0.7) as [number, number]), 16 - i * 2.2, veil(rose, 1 - i * 0.14)),
      ).join(''),
    ),
  ),
);
