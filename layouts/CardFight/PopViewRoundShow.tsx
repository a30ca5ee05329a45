/*
 * Announces a stage on a dimmed screen, with name, picture and description in one column and the
 * start button below. Name, picture and description come through their vars.
 */
import { Caption, centred, Image, LightText, MainButton, Mask, Piece, View } from '../kit';

/**
 * With centred anchors, y is the middle of a text: the name, 70 high at 350, reaches from 315 to
 * 385.
 */
const inTheMiddle = { x: 360, ...centred, align: 'center', valign: 'middle' } as const;

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.8} />
    <Image skin="res/Image/CardFight/verdict.png" y={260} width={720} height={660} />
    <Piece kind="rays" x={360} y={580} width={620} height={620} {...centred} alpha={0.6} />
    <Caption var="TextStageName" {...inTheMiddle} y={350} width={600} height={70} fontSize={52} stroke={8} />
    <Image var="ImageStageImage" x={360} y={580} {...centred} />
    <LightText
      var="TextStageDes"
      {...inTheMiddle}
      y={830}
      width={580}
      height={100}
      fontSize={28}
      leading={10}
      wordWrap
    />
    <MainButton var="BtnStart" x={160} y={960} width={400} height={84} />
  </View>
);
