/*
 * Lays out the shop where medals are exchanged for items. The offers stand in a list of two
 * columns, and `soldOut` has the words for a time without goods. At the foot are a tick box for
 * opening the shop after a match and the player's medals. The parts of an offer have names, as its
 * box is repeated, while single parts have a `var`.
 */
import { colour } from '../../art/palette';
import {
  Box,
  Caption,
  centred,
  centredText,
  Frame,
  GainButton,
  GoldText,
  Image,
  LightNote,
  LightText,
  Mask,
  Note,
  Piece,
  RoundButton,
  Rows,
  Text,
  View,
} from '../kit';

/**
 * The large pictures of this screen lie here; the medal at the foot comes from `Common` and is not
 * affected by a change of this path.
 */
const folder = 'res/Image/BusyCompetition';

/**
 * Two offers and a gap fill the width, 316 + 10 + 316 = 642, and three rows need 3 * 190 + 2 * 10
 * = 590 of the 592, so six offers fit without scrolling. `soldOut` lies over the list and starts
 * hidden, so show it when the list is empty. `ImgCheck` covers the empty box exactly, so its
 * visibility alone is the tick.
 */
export default (
  <View width={720} height={1280}>
    <Mask alpha={0.75} />
    <Frame x={10} y={90} width={700} height={1100}>
      <Image skin={`${folder}/stall.png`} width={700} height={1100} />
      <Image skin={`${folder}/pvp_txt_shop.png`} x={350} y={48} {...centred} />
      <RoundButton var="BtnClose" x={628} y={4} />
      <Piece kind="btn_help" var="ImgIntro" x={8} y={4} width={64} height={68} />
      <Rows var="ListShop" x={29} y={410} width={642} height={592} repeatX={2} spaceX={10} spaceY={10}>
        <Box width={316} height={190}>
          <Image skin={`${folder}/niche.png`} width={316} height={190} />
          <Image name="ImgSkill" x={18} y={14} width={104} height={104} />
          <Text name="TxtName" x={138} y={14} width={168} height={38} valign="middle" fontSize={28} bold />
          <Text name="TxtDes" x={138} y={54} width={170} height={30} valign="middle" fontSize={20} />
          <Note text="拥有" x={138} y={88} height={30} valign="middle" />
          <Text name="TxtCount" x={186} y={88} width={100} height={30} valign="middle" color={colour.grape} bold />
          <Image name="ImgMoney" x={38} y={138} width={36} height={36} />
          <Text name="TxtMedal" x={74} y={134} width={62} height={44} bold {...centredText} />
          <GainButton name="BtnGet" label="兑换" x={156} y={124} width={146} height={58} />
        </Box>
      </Rows>
      <Box var="soldOut" x={110} y={500} visible={false}>
        <Image skin={`${folder}/lastBox.png`} x={100} width={280} height={280} />
        <Caption text="老板娘还在进货" y={296} width={480} align="center" fontSize={32} />
        <LightNote text="每轮比赛开始前上架新道具" y={346} width={480} align="center" fontSize={24} />
      </Box>
      <Box var="CheckAutoShow" x={36} y={1018} width={330} height={56}>
        <Piece kind="check_off" name="Bg" y={4} width={48} height={48} />
        <Piece kind="check_on" name="ImgCheck" y={4} width={48} height={48} />
        <LightText name="Txt" text="每场结束后自动打开" x={58} height={56} valign="middle" />
      </Box>
      <Piece kind="pill_night" x={410} y={1020} width={256} height={52} />
      <LightNote text="我的勋章" x={430} y={1020} height={52} valign="middle" fontSize={22} />
      <Image skin="Common/token_medal.png" x={524} y={1026} width={40} height={40} />
      <GoldText var="TxtMedal" x={566} y={1020} width={90} height={52} fontSize={28} {...centredText} />
    </Frame>
  </View>
);
