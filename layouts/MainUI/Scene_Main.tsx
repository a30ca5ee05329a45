/*
 * Lays out the main city scene as layers of depth: sky, night sky and searchlights stay behind a
 * sideways scrolling panel that holds the far city, the near city, the street and its lamps. The
 * `living` motion runs a day of 240 seconds over them, fading the night layers in as the sun fades
 * out. Positions come from shared art and table constants, so the pictures and the layout have to
 * change together.
 */
import { beyond, eveningSun, lampRoom, lampStep, tops, wheels } from '../../art/city';
import { times } from '../../art/drawing';
import { ground, streetLength, verge } from '../../tables/mainUI';
import { Box, Button, Image, keys, type Moves, motion, Panel, RedDot, Skeleton, View } from '../kit';

/**
 * Both pictures in `clouds` use this, each two screens wide. Neither gets an `x`, so they start at
 * the same place.
 */
const sky = { skin: 'res/Image/Background/citysky.jpg', width: 1440, height: 930 } as const;
/**
 * Where the first lamp stands along the street. Its picture is drawn `lampRoom` further left, and
 * each next one `lampStep` further right.
 */
const firstLamp = verge - 245;

/**
 * `wheelId` has to stay the highest, because wheel `i` takes `wheelId + i`: 4, then 5, and so on.
 * A fixed id of 5 would clash with the second wheel.
 */
const [nightSkyId, nightTowersId, sunId, wheelId] = [1, 2, 3, 4];
/** Seconds from one sunset to the next. */
const day = 240;

/** From one opacity to the other as the night falls, and back in the morning. */
const atNight = (from: number, to: number): Moves[number] => ({
  alpha: [
    [0, from],
    [70, from, 'sineInOut'],
    [100, to],
    [170, to, 'sineInOut'],
    [200, from],
    [day, from],
  ],
});
/** By day it is hidden, and costs nothing. */
const nightOnly = { ...atNight(0, 1), visible: keys(0, 0, 69.9, 0, 70, 1, 200, 1, 200.1, 0, day, 0) };

/** The sun sets, the night passes, and far away the ferris wheels turn. */
const living = motion('living', {
  [nightSkyId]: nightOnly,
  [nightTowersId]: nightOnly,
  [sunId]: atNight(1, 0),
  ...Object.fromEntries(wheels.map((_, i) => [wheelId + i, { rotation: keys(0, 0, day, i % 2 ? -1800 : 1440) }])),
});

/**
 * Scenery reaches `beyond` past both ends of the street, hence the `-beyond` offsets. The two
 * street pictures start at `-beyond` and at `streetLength / 2`, so they meet in the middle if each
 * is half a street plus `beyond` wide. `street` and the lamps lie over `btnCon` and take no mouse
 * input, which lets clicks reach the buttons below them.
 */
export default (
  <View width={720} height={1280} animations={[living]}>
    <Box var="clouds">
      <Image {...sky} />
      <Image {...sky} />
    </Box>
    <Box compId={nightSkyId} mouseEnabled={false}>
      <Image skin="res/Image/MainUI/night_sky.png" width={720} height={ground} />
      <Skeleton url="res/DragonBones/MainUI/nightStars.sk" />
    </Box>
    <Skeleton url="res/DragonBones/MainUI/skyLife.sk" mouseEnabled={false} />
    <Skeleton var="bgSK" url="res/DragonBones/MainUI/searchlights.sk" x={360} y={ground - 90} mouseEnabled={false} />
    <Panel var="scrollView" width={720} height={1280} hScrollBarSkin="">
      <Box var="BackImg">
        <Image
          skin="res/Image/MainUI/sun.png"
          compId={sunId}
          x={eveningSun.x - beyond}
          y={tops.far + eveningSun.y}
          anchorX={0.5}
          anchorY={0.5}
        />
        <Image skin="res/Image/MainUI/city_far.png" x={-beyond} y={tops.far} />
        {wheels.map(({ x, y, size }, i) => (
          <Image
            skin="MainUI/wheel.png"
            compId={wheelId + i}
            x={x - beyond}
            y={tops.far + y}
            width={size}
            height={size}
            anchorX={0.5}
            anchorY={0.5}
          />
        ))}
      </Box>
      <Box var="MiddleImg">
        <Image skin="res/Image/MainUI/city_near.png" x={-beyond} y={tops.near} />
      </Box>
      <Image
        skin="res/Image/MainUI/night_towers.png"
        compId={nightTowersId}
        x={-beyond}
        y={tops.near - 60}
        width={streetLength + 2 * beyond}
        height={ground - tops.near + 60}
      />
      <Box var="ship" x={886} y={340}>
        <Image skin="res/Image/Background/airship.png" y={-46} width={240} height={120} />
      </Box>
      {times(2, i => (
        <Image skin="res/Image/Background/bg_1.jpg" x={i * (streetLength / 2 + beyond) - beyond} y={tops.street} />
      ))}
      <Box var="btnCon" width={streetLength} height={1280} />
      <Box var="street" y={ground} width={streetLength} mouseEnabled={false} />
      {times(9, i => (
        <Image
          skin="res/Image/Background/bg_3.png"
          x={firstLamp + i * lampStep - lampRoom}
          y={tops.lamps}
          mouseEnabled={false}
        />
      ))}
      <Box name="btnItem" var="btnItem" width={150} height={60} visible={false}>
        <Button name="btn" anchorX={0.5} x={75}>
          <RedDot name="red" x={140} y={-8} />
        </Button>
      </Box>
    </Panel>
    <Image var="sunImg" x={0} y={0} width={720} height={720} mouseEnabled={false} />
  </View>
);
