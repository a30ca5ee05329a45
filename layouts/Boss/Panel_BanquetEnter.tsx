import { door, forecourt, press, strips } from '../../art/pictures/BossBallroom/plan';
import { range } from '../../tables/make';
import {
  Box,
  centred,
  centredText,
  GoldText,
  Image,
  keys,
  living,
  motion,
  Piece,
  SmallButton,
  Sprite,
  swing,
  Text,
  View,
} from '../kit';

const car = { width: 600, height: 320, anchorX: 0.5 };
const wing = { skin: 'res/Image/Ballroom/door.png', y: door.y, width: door.width, height: door.height };

/** Where the cameras are held. */
const flashes = [-1, 1].flatMap(side => press.map(({ x, y }) => ({ x: door.x + side * (x - 36), y: y - 178 })));
const firstFlash = 10;

/** Each goes off once in 1.6 seconds, in a scattered order. */
const flashlights = motion(
  'flashlights',
  Object.fromEntries(
    flashes.map((_, i) => {
      const at = ((i * 7) % 16) * 0.08;
      return [firstFlash + i, { alpha: keys(0, 0, at + 0.03, 0, at + 0.07, 1, at + 0.17, 1, at + 0.37, 0, 1.6, 0) }];
    }),
  ),
);

export default (
  <View
    width={720}
    height={1280}
    animations={[
      flashlights,
      living('searchlights', swing(1, 'rotation', 170, 205, 3), swing(2, 'rotation', 190, 155, 3)),
    ]}
  >
    <Box var="box_content" {...forecourt} {...centred} overlaps>
      {range(1, 4).map(n => (
        <Image
          skin={`res/Image/Boss/scene_0${n}.jpg`}
          y={strips[n - 1]}
          width={forecourt.width}
          height={Math.min(forecourt.height, strips[n] + 4) - strips[n - 1]}
        />
      ))}
      {[400, 1166].map((x, i) => (
        <Image compId={i + 1} skin="res/Image/Boss/beam.png" x={x} y={480} anchorX={0.5} blendMode="lighter" />
      ))}
      <Image var="img_leftDoor" {...wing} x={door.x - door.width} />
      <Image var="img_rightDoor" {...wing} x={door.x} pivotX={door.width} scaleX={-1} />
      <Sprite var="waitNode" mouseEnabled={false} x={950} y={1226} />
      <Sprite var="playerNode" mouseEnabled={false} x={door.x + 20} y={1600} visible={false} />
      {flashes.map((spot, i) => (
        <Image compId={firstFlash + i} skin="res/Image/Ballroom/flash.png" {...spot} {...centred} alpha={0} />
      ))}
      <Image var="img_car" {...car} y={1550} scaleX={-1} visible={false} />
      <Box var="box_otherCar" y={2330}>
        <Image name="car1" skin="res/Image/car/img_2.png" x={250} width={480} height={256} anchorX={0.5} scaleX={-1} />
        <Image name="car2" skin="res/Image/car/img_3.png" x={1316} width={480} height={256} anchorX={0.5} />
      </Box>
    </Box>

    <Image
      skin="res/Image/Ballroom/speech.png"
      var="img_dialog"
      width={310}
      height={104}
      pivotX={300}
      pivotY={100}
      visible={false}
    >
      <Text var="txt_dialog" x={18} width={254} height={88} leading={6} {...centredText} wordWrap bold />
    </Image>
    <Piece kind="tip" var="img_tip" y={860} width={720} height={84} visible={false}>
      <GoldText var="txt_tip" width={720} height={84} fontSize={32} {...centredText} />
    </Piece>
    <SmallButton var="btn_skip" tone="grape" label="跳过" x={572} y={20} />
  </View>
);
