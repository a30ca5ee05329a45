import { Caption, GoldText, Image, LightNote, Piece, View } from '../kit';

const rows = [
  ['TxtKillCount', '当前件数'],
  ['TxtExp', '获得经验'],
  ['TxtCoin', '获得金币'],
  ['TxtExpAdd', '经验药水'],
  ['TxtCardAtkAdd', '员工伤害'],
  ['TxtClickAtkAdd', '点击伤害'],
];
const line = { height: 28, valign: 'middle', fontSize: 20 } as const;

export default (
  <View width={208} height={205} mouseEnabled={false}>
    <Piece kind="card_dusk" var="Bg" width={208} height={205} />
    <Piece kind="btn_rose" x={14} y={-10} width={180} height={56} />
    <Image skin="res/Image/Order/stopwatch.png" x={4} y={-16} width={60} height={60} />
    <Caption
      var="TxtTime"
      text="00:00"
      x={58}
      y={-8}
      width={128}
      height={48}
      align="center"
      valign="middle"
      fontSize={30}
      strokeColor="#9c1c58"
    />
    {rows.map(([name, caption], i) => (
      <GoldText var={name} x={102} y={50 + 28 * i} width={92} align="right" {...line} visible={i < 5}>
        <LightNote text={caption} x={-88} width={84} {...line} />
      </GoldText>
    ))}
  </View>
);
