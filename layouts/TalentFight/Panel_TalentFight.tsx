import { colour } from '../../art/palette';
import {
  Box,
  Button,
  Caption,
  Check,
  centredText,
  GoldText,
  Image,
  LightText,
  List,
  MainButton,
  Page,
  Piece,
  pageEdge,
  Rows,
} from '../kit';
import { scenery } from '../kit/shows';

const floor = { width: 680, height: 350 };
const counter = 226;
const street = 1172;

const Floor = () => (
  <Box {...floor}>
    <Image var="img_bg" {...floor} />
    <Box var="box_info" y={counter}>
      <Caption var="txt_bossName" x={38} y={10} fontSize={26} strokeColor={colour.night} />
      <Piece kind="pill_night" x={186} y={13} width={84} height={30} />
      <LightText var="txt_bossLv" x={186} y={13} width={84} height={30} fontSize={20} bold {...centredText} />
      <GoldText var="txt_power" x={38} y={46} fontSize={22} />
      <LightText var="txt_leftCnt" x={38} y={75} fontSize={22} />
      <List var="awardList" x={286} y={15} width={170} height={85} repeatY={1} hScrollBarSkin="">
        <Box width={85} height={85} />
      </List>
      <Image skin="TalentFight/awardSlot.png" x={280} y={9} {...scenery} />
    </Box>
    <Box var="fightBox">
      <Box var="room" width={floor.width} height={counter} {...scenery}>
        <Image var="skNode" x={14} y={8} width={230} height={460} />
      </Box>
      <Image var="blackImg" skin="TalentFight/unlit.png" x={20} width={640} height={counter} {...scenery}>
        <Image skin="TalentFight/padlock.png" x={512} y={counter + 14} width={76} height={86} />
      </Image>
      <Caption
        var="txt_unlockInfo"
        x={200}
        y={110}
        width={440}
        height={50}
        fontSize={32}
        color="#ffe27a"
        strokeColor={colour.night}
        {...centredText}
      />
      <MainButton
        var="btn_go"
        label="交友"
        dot="img_redPoint"
        x={480}
        y={counter + 22}
        width={166}
        height={70}
        labelSize={28}
      />
      <Box var="vipBox" x={520} y={170} visible={false}>
        <Check var="checkBox" label="跳过" />
      </Box>
    </Box>
    <Image var="name_bg" skin="TalentFight/sign.png" x={270} width={300} height={76} {...scenery} />
    <Caption
      var="txt_name"
      x={290}
      y={14}
      width={260}
      height={50}
      fontSize={32}
      strokeColor="#c22a7a"
      {...centredText}
    />
    <Box var="box_lock" {...floor} visible={false}>
      <Image skin="res/Image/TalentFight/shutter.png" x={20} width={640} height={336} />
      <Image skin="TalentFight/padlock.png" x={287} y={100} width={106} height={120} />
    </Box>
  </Box>
);

export default (
  <Page title="才艺交友" back="btn_close" backdrop="res/Image/TalentFight/night.jpg">
    <Caption
      var="emptyTip"
      text="通关更多关卡，俱乐部就会开张"
      y={560}
      width={720}
      fontSize={30}
      visible={false}
      {...centredText}
    />
    <Rows var="talentList" x={20} y={pageEdge.top} width={floor.width} height={street - pageEdge.top} spaceY={0}>
      <Floor />
    </Rows>
    <Image skin="res/Image/TalentFight/street.png" y={street - 12} width={720} height={120} {...scenery} />
    <Button var="shopBtn" gray skin="TalentFight/kiosk.png" x={580} y={street - 8} width={120} height={110} />
  </Page>
);
