import { Box, Caption, GainButton, Image, List, Mask, Panel, Piece, ProgressProp, View } from '../kit';

const money = ['token_goldcoin', 'token_diamond_b', 'token_diamond', 'token_exp', 'token_power'];

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.75} />
    <Piece kind="window" var="imgBg" name="Bg" x={30} y={180} width={660} height={700} />
    <Image var="textTitle" skin="res/Image/Common/common_title_gxhd.png" x={360} y={232} anchorX={0.5} anchorY={0.5} />
    {money.map((name, i) => (
      <Box name={`Box${i + 1}`} x={360} y={345 + i * 50} width={240} height={44} anchorX={0.5} anchorY={0.5}>
        <Piece kind="money" width={240} height={44} />
        <Image skin={`Common/${name}.png`} x={4} y={2} width={40} height={40} />
        <Caption name="Text" x={50} width={176} height={44} align="center" valign="middle" />
      </Box>
    ))}
    <Box var="boxProgress" x={360} y={400} width={560} height={28} anchorX={0.5} anchorY={0.5}>
      <Caption text="等级" x={30} height={28} valign="middle" fontSize={20} />
      <Caption var="textLevel" x={72} width={44} height={28} align="center" valign="middle" />
      <ProgressProp var="progressBar" imgName="progress" x={120} y={2} width={400} height={24}>
        <Piece kind="bar_back" x={-3} y={-3} width={406} height={30} />
        <Piece kind="bar_mint" var="progress" name="progress" width={400} height={24} />
      </ProgressProp>
      <Caption var="textProgress" x={120} width={400} height={28} align="center" valign="middle" fontSize={20} />
    </Box>
    <Piece kind="card_mist" var="imgListBg" x={60} y={405} width={600} height={210} />
    <Panel var="panelGo" x={80} y={415} width={560} height={190}>
      <List var="awardList" y={10} height={170}>
        <Box width={140} height={170} />
      </List>
    </Panel>
    <GainButton var="btnConfirm" label="确定" x={250} y={615} width={220} pivotY={-50} />
    <Box var="imgMask" width={720} height={1280} solid />
  </View>
);
