/** The hall, the turntable and the signs that both of the car's screens have. */
import { Box, Caption, Image, Label, Piece, RoundButton, ScaleList, SmallButton, type SpriteProps } from '../../kit';

export const hall = 'res/Image/Background/haoche_bg.png';

/** The `compId`s of what moves. */
export const moving = { rays: 1, charm: 2, words: 3, stars: 4 };

/**
 * Spread into both lamps of a car. `lighter` adds their colour to the picture below instead of
 * covering it, and they stay dark until `visible` is set.
 */
const lamp = { anchorY: 0.5, blendMode: 'lighter', visible: false } as const;

/**
 * The rays turn about (360, 450), which is also the centre of the car: 270 + 20 + 160 = 450.
 * Moving the list means moving the rays too. A cell is as wide as the list, so one car fills the
 * view. `aniNode1` comes before the picture and `aniNode2` after it, which puts effects behind or
 * in front of the car.
 */
export const Turntable = ({ list, back, on }: { list: string; back: string; on: string }) => (
  <Box mouseThrough width={720} height={700}>
    <Piece
      kind="rays"
      compId={moving.rays}
      x={360}
      y={450}
      width={760}
      height={760}
      anchorX={0.5}
      anchorY={0.5}
      alpha={0}
    />
    <ScaleList var={list} y={270} width={720} height={380} hScrollBarSkin="">
      <Box width={720} height={380}>
        <Box name="box_content" x={60} y={20} width={600} height={320}>
          <Box name="aniNode1" />
          <Image name="img_curCarImg" width={600} height={320}>
            <Image name="lightLeft" skin="LuxuryCar/headlight.png" width={170} height={130} anchorX={0.8} {...lamp} />
            <Image name="lightRight" skin="LuxuryCar/taillight.png" width={90} height={70} anchorX={0.5} {...lamp} />
          </Image>
          <Box name="aniNode2" />
        </Box>
      </Box>
    </ScaleList>
    <RoundButton kind="left" var={back} x={10} y={340} />
    <RoundButton kind="right" var={on} x={646} y={340} />
  </Box>
);

/** The look's name in lights, and its charm below. */
export const NameSign = () => (
  <Box x={190} y={104} width={340} height={140} mouseEnabled={false}>
    <Image skin="LuxuryCar/nameSign.png" width={340} height={84} />
    <Caption
      var="txt_curCarName"
      width={340}
      height={80}
      align="center"
      valign="middle"
      fontSize={38}
      strokeColor="#b0287a"
    />
    <Box compId={moving.charm} x={170} y={112}>
      <Piece kind="pill_night" x={-120} y={-23} width={240} height={46} />
      <Caption text="魅力" x={-100} y={-23} height={46} valign="middle" strokeColor="#a35200" />
      <Label var="txt_curCharm" x={-48} y={-23} width={156} align="center" font="1_Yellow" fontSize={26} />
    </Box>
  </Box>
);

/**
 * Shared so that the button and the mark fill the same rectangle, centred on x 360. Both start
 * hidden, and showing both would put one on top of the other.
 */
const belowCar = { x: 270, y: 636, width: 180, height: 60 };

/** The button that puts a look on show, and the mark that takes its place. */
export const OnShow = () => (
  <Box mouseThrough width={720} height={700}>
    <SmallButton var="fightBtn" label="使用外形" {...belowCar} visible={false} />
    <Image var="fightImg" skin="LuxuryCar/onShow.png" {...belowCar} visible={false} />
  </Box>
);

/**
 * `box` is spread after the defaults, so a caller can replace the position or `visible`. By
 * default it lies at y 640 to 692, over the place of `belowCar`, and is hidden. The text begins at
 * 56, where the lock ends (22 + 34).
 */
export const Locked = ({ text = '', textVar, children, ...box }: SpriteProps & { text?: string; textVar?: string }) => (
  <Box x={190} y={640} width={340} height={52} visible={false} {...box}>
    <Piece kind="pill_night" width={340} height={52} />
    <Piece kind="lock" x={22} y={7} width={34} height={38} />
    <Caption var={textVar} text={text} x={56} width={268} height={52} align="center" valign="middle" />
    {children}
  </Box>
);
