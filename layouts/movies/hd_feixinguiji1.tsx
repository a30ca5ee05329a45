import { Caption, Image, keys, motion, View } from '../kit';

const [text, icon] = [1, 2];
const swell = keys(0, 0.4, 0.2, 1.2, 0.4, 1, 1.2, 0.6);

/** A reward hops up. Once its amount has faded, the icon flies wherever it is sent. */
const flight = motion('fly', {
  [text]: { y: keys(0, 0, 0.6, -60), alpha: keys(0, 1, 0.4, 1, 0.6, 0) },
  [icon]: {
    x: keys(0, 0, 0.6, 30),
    y: keys(0, 0, 0.2, -70, 0.4, -90, 0.6, -70),
    scaleX: swell,
    scaleY: swell,
    alpha: keys(0, 1, 1, 1, 1.2, 0),
  },
});

export default (
  <View width={160} height={48} animations={[flight]}>
    <Caption name="txt_num" compId={text} x={52} />
    <Image name="img_icon" compId={icon} width={48} height={48} />
  </View>
);
