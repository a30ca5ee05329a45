import { colour } from '../../art/palette';
import { Box, Image, Label, Piece, RoundButton, View } from '../kit';

interface PurseProps {
  number: number;
  icon: string;
  x: number;
  width: number;
  iconVar?: string;
  plus?: string;
}

const Purse = ({ number, icon, x, width, iconVar, plus }: PurseProps) => (
  <Box name={`MoneyItem${number}`} x={x} y={18} width={width} height={44}>
    <Piece kind="money" x={10} width={width - 14} height={42} />
    <Image var={iconVar} skin={`Common/${icon}.png`} x={21} y={21} anchorX={0.5} anchorY={0.5} width={44} height={44} />
    <Label
      name="TextMoney"
      x={44 + (width - (plus ? 88 : 60)) / 2}
      y={21}
      anchorX={0.5}
      anchorY={0.5}
      width={width - (plus ? 88 : 60)}
      height={30}
      align="center"
      valign="middle"
      fontSize={22}
      color="#ffffff"
      stroke={3}
      strokeColor={colour.night}
    />
    {plus && <RoundButton kind="plus" var={plus} x={width - 44} y={-3} width={46} height={49} />}
  </Box>
);

export default (
  <View width={720} height={84} mouseThrough>
    <Image var="bg1" skin="res/Image/MainUI/zjm_new_001.png" width={720} visible={false} />
    <Image var="bg2" skin="res/Image/Common/topline.png" width={720} />
    <Purse number={1} icon="token_goldcoin" iconVar="goldIcon" x={258} width={140} />
    <Purse number={2} icon="token_medal" x={258} width={140} />
    <Purse number={3} icon="token_diamond_b" x={398} width={158} plus="PlusBtn1" />
    <Purse number={4} icon="token_diamond" x={556} width={158} plus="PlusBtn2" />
    <Box var="effectCon" x={248} y={9} mouseEnabled={false} />
    <Box name="NodeFx" mouseEnabled={false} />
  </View>
);
