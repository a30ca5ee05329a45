/*
 * Lays out the form for founding a guild: a choice of three badges, a name, a declaration and the
 * price. The length limits come from the guild's rules, and the name's hint is built from the same
 * value as its maxLength, so the two agree.
 */
import { longest } from '../../src/Modules/Guild/rights';
import { Caption, Image, Input, MainButton, Mask, Note, Piece, Price, Section, View, Window } from '../kit';

/**
 * Badges are centred at badge * 200 - 80, that is 120, 320 and 520. imgSelect is centred the same
 * way and starts on the first, so choosing another badge only takes that badge's x. It comes
 * before the badges and so lies beneath them.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="创建公会" close="btnReturn" y={190} height={900}>
      <Image skin="res/Image/Guild/showcase.png" width={640} height={280} />
      <Caption text="选择会徽" y={10} width={640} align="center" fontSize={26} />
      <Image var="imgSelect" skin="Guild/chosen.png" x={120} y={46} width={220} height={230} anchorX={0.5} />
      {[1, 2, 3].map(badge => (
        <Image var={`ImgIcon${badge}`} x={badge * 200 - 80} y={58} width={164} height={164} anchorX={0.5} />
      ))}
      <Section text="公会名称" x={20} y={298} />
      <Input
        var="inputName"
        x={20}
        y={342}
        width={600}
        height={62}
        prompt={`最多${longest.name}个字`}
        maxLength={longest.name}
      />
      <Section text="公会宣言" x={20} y={424} />
      <Input
        var="inputAnc"
        x={20}
        y={468}
        width={600}
        height={168}
        prompt="写一句话，让大家认识你的公会"
        multiline
        padding="14,0,14,0"
        leading={8}
        maxLength={longest.text}
      />
      <Piece kind="line" x={20} y={656} width={600} height={4} />
      <Note text="创建费用" x={40} y={702} fontSize={24} />
      <Price money="boundDiamond" iconVar="imgMoney" textVar="labCost" x={148} y={696} fontSize={28} />
      <MainButton var="btnCreate" label="创建" x={350} y={678} width={270} height={78} />
    </Window>
  </View>
);
