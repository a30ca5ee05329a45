/** The bars of the main screen and what moves on them. */
import { car } from '../../cars';
import type { Pictures } from '../../declare';
import { across, circle, down, drawing, edged, oval, path, place, radial, rect, stroke } from '../../drawing';
import { colour, gloss, veil } from '../../palette';

/** A car of the evening traffic, with its lights on; it drives to the left. */
const traffic = (id: number) => () =>
  drawing(250, 100, path('M48 66 L0 52 V92 L48 76Z', across('#fff3c400', '#fff3c4b0')) + place(car(id), 40, -6, 200));

const arrow = (points: string) =>
  drawing(
    64,
    44,
    rect(1.5, 1.5, 61, 41, veil(colour.night, 0.62), 20.5, edged('#ffffff59', 3)) + stroke(points, '#ffffff', 6),
  );

export const hud: Pictures = {
  /** The upper edge of the city: dark enough to read on. */
  'res/Image/Common/topline.png': () =>
    drawing(720, 84, rect(0, 0, 720, 84, down('#1b0f4ae6', '#1b0f4aa6 60', '#1b0f4a00'))),
  /** Behind the money on all other screens. It leaves the left corner to their way back and their title. */
  'res/Image/MainUI/zjm_new_001.png': () =>
    drawing(720, 84, path('M240 -4 H724 V79 H272 Q240 79 240 47Z', down('#4a25b8', '#35188f'), edged('#ffe08a', 4))),
  /** The lower edge. */
  'res/Image/MainUI/zjm_001.png': () =>
    drawing(
      720,
      112,
      rect(0, 0, 720, 14, down('#1b0f4a00', '#1b0f4a66')) +
        path('M0 112 V26 Q0 12 14 12 H706 Q720 12 720 26 V112Z', down('#5a35c9', '#2c1873')) +
        stroke('M10 14 H710', '#b99bff', 3) +
        rect(0, 18, 720, 26, down('#ffffff2e', '#ffffff00')),
    ),
  /** Stands behind the icon whose screen shows. */
  'MainUI/spotlight.png': () =>
    drawing(
      120,
      126,
      oval(60, 70, 60, 56, radial(veil(gloss.rose[0], 0.9), `${veil(gloss.rose[1], 0.5)} 55`, veil(gloss.rose[1], 0))) +
        circle(60, 58, 45, down(gloss.rose[0], gloss.rose[1]), edged('#ffffff', 5)) +
        oval(60, 30, 26, 10, '#ffffff59'),
    ),
  'MainUI/traffic_1.png': traffic(1),
  'MainUI/traffic_2.png': traffic(11),
  'MainUI/traffic_3.png': traffic(2),
  'MainUI/traffic_4.png': traffic(13),
  'MainUI/fold.png': () => arrow('M24 14 L32 22 40 14 M24 24 L32 32 40 24'),
  'MainUI/unfold.png': () => arrow('M24 22 L32 14 40 22 M24 32 L32 24 40 32'),
};
