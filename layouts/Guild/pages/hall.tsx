import { gloss } from '../../../art/palette';
import { Box, Caption, Image, Skeleton } from '../../kit';

/** Numbers for the screen's animations. */
export const [banner, crest, self] = [1, 2, 3];

/** From the back to the front. */
const places = [
  { x: 186, y: 486, scaleX: 0.92, scaleY: 0.92 },
  { x: 536, y: 486, scaleX: -0.92, scaleY: 0.92 },
  { x: 76, y: 520 },
];

/** The player's figure is as tall as the others. */
export const ownScale = 0.37;

/** The people who are always there, and the player. */
export const Hall = () => (
  <Box var="hall" mouseEnabled={false}>
    {places.map((place, i) => (
      <Skeleton url={`res/DragonBones/Guild/member_${i + 1}.sk`} {...place} />
    ))}
    <Box var="ownPlace" compId={self} x={646} y={520} pivotX={240} pivotY={935} scaleX={ownScale} scaleY={ownScale} />
  </Box>
);

export const bannerSize = { width: 240, height: 330 };

/** With the guild's badge and level on it. */
export const OwnBanner = () => (
  <Box var="ownBanner" compId={banner} x={360} y={84} {...bannerSize} anchorX={0.5} mouseEnabled={false}>
    <Image skin="res/Image/Guild/gh_015.png" {...bannerSize} />
    <Image var="imgIcon" compId={crest} x={120} y={122} width={168} height={168} anchorX={0.5} anchorY={0.5} />
    <Caption text="等级" x={66} y={222} color={gloss.gold[0]} strokeColor="#7a1450" />
    <Caption var="labelLev" x={118} y={208} width={60} fontSize={42} align="center" strokeColor="#7a1450" />
  </Box>
);
