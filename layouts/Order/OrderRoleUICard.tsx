import { Image, RedDot, Sprite, View } from '../kit';

export default (
  <View width={88} height={88}>
    <Image name="Bg" width={88} height={88} />
    <Image name="ImageIcon" x={6} y={5} width={76} height={76} mouseEnabled={false} />
    <Sprite name="StarNode" x={44} y={79} mouseEnabled={false} />
    <RedDot name="ImageRedPoint" x={68} y={-4} width={24} height={24} />
  </View>
);
