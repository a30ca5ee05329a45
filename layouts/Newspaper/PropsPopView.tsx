import { Caption, Frame, GainButton, GoldText, Image, LightText, living, Mask, Piece, rim, swing, View } from '../kit';

const middle = { x: 360, y: 520, anchorX: 0.5, anchorY: 0.5 } as const;
const shining = living('shining', swing(1, 'rotation', -40, 40), swing(2, 'y', 510, 530, 4));

export default (
  <View width={720} height={1280} animations={[shining]}>
    <Mask alpha={0.85} />
    <Frame x={0} y={0} width={720} height={1280}>
      <Piece kind="rays" compId={1} {...middle} width={700} height={700} />
      <Piece kind="glow" {...middle} width={520} height={520} />
      <Piece kind="ribbon_rose" x={150} y={220} width={420} height={84} />
      <Caption
        text="获得物品"
        x={210}
        y={228}
        width={300}
        height={56}
        align="center"
        valign="middle"
        fontSize={36}
        strokeColor={rim('rose')}
      />
      <Image var="prop" compId={2} {...middle} width={360} height={360} />
      <Caption var="nums" x={490} y={660} width={120} fontSize={36} />
      <Piece kind="card_dusk" x={80} y={740} width={560} height={200} />
      <GoldText var="title" x={110} y={762} width={500} align="center" fontSize={36} />
      <LightText
        var="description"
        x={116}
        y={820}
        width={488}
        height={100}
        align="center"
        valign="middle"
        fontSize={26}
        leading={10}
        wordWrap
      />
      <GainButton var="btn_gain" label="收下" x={230} y={980} width={260} height={80} />
    </Frame>
  </View>
);
