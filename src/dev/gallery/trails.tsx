/** Two kinds of trails, a picture that fills, and a node to drag. */
import '../../game';
import { Box, Card, Piece, Section, SmallButton, Text } from '../../../layouts/kit';
import * as engine from '../../engine';
import { BezierPathItem } from '../../Modules/CardFight/CommonUse/BezierPathItem';
import { ImageWithMask } from '../../Modules/CardFight/CommonUse/ImageWithMask';
import { InputDragCtrl } from '../../Modules/CardFight/CommonUse/InputDragCtrl';
import { Vec2 } from '../../Modules/CardFight/CommonUse/Vec2';
import { EchoTrail } from '../../Modules/Common/trails/EchoTrail';
import { TextureTrail } from '../../Modules/Common/trails/TextureTrail';

const ball = 'res/Image/goods/icon_3002.png';
const strip = 'res/Particle/trail.png';

/**
 * This tree is built once, when the module loads, and is shared by all openings of the page. Its
 * var names become the fields that draw and fly use on the created view.
 */
const page = (
  <Box>
    <Section text="残影与拖尾：沿曲线飞行" x={30} width={660} />
    <Card kind="card_night" x={20} y={50} width={680} height={580} />
    <Box var="sky" y={60} width={720} height={560} />
    <Section text="充满的图片" x={30} y={660} width={660} />
    <Box var="bowl" x={80} y={720} />
    <SmallButton var="fill" label="装满" x={300} y={760} />
    <SmallButton var="drain" label="倒空" x={450} y={760} />
    <Section text="拖动星星" x={30} y={940} width={660} />
    <Piece kind="star_on" var="star" x={330} y={1010} />
    <Text var="told" x={30} y={1100} width={660} align="center" />
  </Box>
);

/**
 * Four points for each flight. Each curve ends where the other begins, at (600, 460) and (60,
 * 460), so a node that takes them in turn never jumps.
 */
const curves = [
  [Vec2.Vec2(60, 460), Vec2.Vec2(60, -100), Vec2.Vec2(660, -100), Vec2.Vec2(600, 460)],
  [Vec2.Vec2(600, 460), Vec2.Vec2(500, 200), Vec2.Vec2(200, 600), Vec2.Vec2(60, 460)],
];

/**
 * Puts a picture into the sky and keeps it flying back and forth without end. The follow callback
 * gets the node before its first flight, to attach a trail to it.
 */
function fly(view: any, icon: string, delay: number, follow: (node: engine.Picture) => void) {
  const node = view.sky.addChild(
    engine.set(new engine.Picture(icon), { width: 70, height: 70, anchorX: 0.5, anchorY: 0.5 }),
  );
  const mover = new BezierPathItem();
  follow(node);
  let turn = 0;
  const next = () => {
    // The postfix step picks curve 0, then 1, then 0 again. The flight time here and the wait on
    // the next line must stay equal, or a flight would be cut short or followed by a pause.
    mover.StartMove(curves[turn++ % 2], 1800, null, node);
    view.timer.after(1800, mover, next);
  };
  view.timer.after(delay, mover, next);
  // Starts at once, even when the first flight is delayed, so UpdatePos also runs before the first
  // StartMove.
  view.timer.everyFrames(1, mover, () => mover.UpdatePos());
}

function draw(view: any) {
  fly(view, ball, 0, node => {
    const trail = new EchoTrail();
    trail.init(node, node, 0.4, 6, 15);
    trail.setSkin(ball, 0, 0, true);
    trail.scaleFactorX = trail.scaleFactorY = 0.5;
  });
  // A delay of 900 is half of a flight of 1800, so this ball stays half a curve behind the first.
  fly(view, ball, 900, node => new TextureTrail().init(node, strip, 1, 8, 40));

  const bowl: ImageWithMask = view.bowl.addChild(engine.set(new ImageWithMask(ball), { width: 180, height: 180 }));
  bowl.SetFillRate(1, 0.4);
  // Filling and draining differ only in the target, 1 against 0.1, so the bowl is never drained to
  // nothing.
  view.fill.clickHandler = () => bowl.ToRate(1, 1, 800);
  view.drain.clickHandler = () => bowl.ToRate(1, 0.1, 800);

  const drag = new InputDragCtrl();
  drag.SetCallback(null, (x, y) => {
    view.told.text = `放在 ${Math.round(x)}, ${Math.round(y)}`;
  });
  // The star starts at (330, 1010), inside this rectangle, which spans x 30 to 650 and y 990 to
  // 1080.
  view.star.on('press', drag, () => drag.StartDrag(view.star, new engine.Rect(30, 990, 620, 90)));
}

export function showTrails(box: engine.Box) {
  // The round trip through JSON gives each opening its own copy, so nothing done to the created
  // nodes' data reaches the shared tree. It also means that the tree must hold plain data:
  // functions in it would be lost.
  const done = () => draw(box.addChild(engine.createNode(JSON.parse(JSON.stringify(page)))));
  engine.files.load([ball, strip], { done });
}
