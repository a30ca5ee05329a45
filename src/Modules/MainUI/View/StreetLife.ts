import { type Box, clock, Picture, type ScrollBar, SkeletonPlayer, type Sprite, set } from '../../../engine';

/** Who and what comes along the street. */
const walkers = [
  'res/DragonBones/MainUI/walker_1.sk',
  'res/DragonBones/MainUI/walker_2.sk',
  'res/DragonBones/MainUI/walker_3.sk',
  'res/DragonBones/MainUI/walker_4.sk',
  'res/DragonBones/MainUI/walker_5.sk',
  'res/DragonBones/MainUI/walker_6.sk',
];
const cars = ['MainUI/traffic_1.png', 'MainUI/traffic_2.png', 'MainUI/traffic_3.png', 'MainUI/traffic_4.png'];

/** Of the people: about as tall as the doors, and well below the garlands. */
const size = 0.48;
const carSize = 0.85;

const view = 720;
/** What leaves the street at one end comes back at the other. */
const margin = 150;

interface Mover {
  node: Sprite;
  /** Pixels a second; below 0 to the left. */
  speed: number;
}

/** Each kind comes along several times. */
const crowd = <T>(kinds: T[], count: number) => Array.from({ length: count }, (_, i) => kinds[i % kinds.length]);

/** People who stroll before the buildings, and cars on the road. Those out of sight cost nothing. */
export class StreetLife {
  private movers: Mover[];

  constructor(
    private street: Box,
    private scroll: ScrollBar,
  ) {
    const people = crowd(walkers, 16).map((url, i, { length }) => {
      const node = new SkeletonPlayer();
      const speed = (22 + 5 * (i % 4)) * (i % 2 ? 1 : -1);
      const [x, y] = [((i + 0.5) * street.width) / length, 14 + (i % 5) * 9];
      set(node, { url, x, y, scaleX: Math.sign(-speed) * size, scaleY: size });
      return { node, speed };
    });
    const traffic = crowd(cars, 8).map((skin, i, { length }) => {
      const isNear = i % 2 === 1;
      const node = set(new Picture(skin), { anchorX: 0.5, anchorY: 1 });
      const [x, y] = [((i + 0.3) * street.width) / length, isNear ? 132 : 102];
      set(node, { x, y, scaleX: isNear ? -carSize : carSize, scaleY: carSize });
      return { node, speed: isNear ? 150 : -120 };
    });
    this.movers = [...people, ...traffic].sort((a, b) => a.node.y - b.node.y);
    for (const { node } of this.movers) street.addChild(node);
  }

  start() {
    this.street.timer.everyFrames(1, this, this.move);
  }

  stop() {
    this.street.timer.stop(this, this.move);
  }

  private move() {
    const { value } = this.scroll;
    const round = this.street.width + 2 * margin;
    for (const { node, speed } of this.movers) {
      // After a long pause they have been round many times.
      const way = (node.x + margin + (speed * clock.delta) / 1000) % round;
      const x = (way < 0 ? way + round : way) - margin;
      node.x = x;
      node.visible = x > value - margin && x < value + view + margin;
    }
  }
}
