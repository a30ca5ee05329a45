import {
  Box,
  Button,
  Caption,
  GainButton,
  GoldText,
  Image,
  LightText,
  List,
  living,
  NotOpen,
  Page,
  RedDot,
  Rows,
  SmallButton,
  swing,
  Text,
} from '../kit';

const [planner, light] = [1, 2];
const tab = { width: 146, height: 72 };
const action = { x: 528, y: 20 };
const bonus = { x: 20, y: 56, fontSize: 23 };
const gain = { ...bonus, color: '#b04a00', bold: true };
const count = { y: 1180, height: 48, valign: 'middle', fontSize: 36, bold: true } as const;

export default (
  <Page
    title="网红攻略"
    back="btn_close"
    hud="none"
    backdrop="res/Image/strategy/room.jpg"
    solid
    animations={[living('living', swing(planner, 'scaleY', 1, 1.015, 4), swing(light, 'alpha', 0.6, 1, 2))]}
  >
    <Image var="typeImg" x={178} y={128} width={510} height={350} />
    <Image compId={light} skin="res/Image/strategy/light.png" x={150} y={96} width={570} height={260} />
    <Image
      compId={planner}
      skin="res/Image/strategy/planner.png"
      x={-40}
      y={521}
      anchorY={1}
      width={330}
      height={362}
    />

    <NotOpen y={420} />

    {/* The arrows turn only if the strip scrolls further than its tabs are wide, so it needs its gaps. */}
    <List var="btnList" x={36} y={584} width={648} height={72} repeatY={1} spaceX={2} hScrollBarSkin="">
      <Box solid {...tab}>
        <Button var="btn" skin="CyberCelebrity/tab.png" {...tab} />
        <Image var="selectImg" skin="CyberCelebrity/tab_on.png" mouseEnabled={false} {...tab} />
        <Caption var="nameTxt" y={8} width={146} height={62} align="center" valign="middle" fontSize={26} />
        <RedDot var="redPoint" x={118} y={-2} />
      </Box>
    </List>
    <Image var="leftImg" skin="CyberCelebrity/arrow.png" x={32} y={604} scaleX={-1} />
    <Image var="rightImg" skin="CyberCelebrity/arrow.png" x={688} y={604} />
    <RedDot var="rightPointImg" x={690} y={578} />

    <Rows var="itemList" x={22} y={674} width={676} height={456} spaceY={6}>
      <Box width={676} height={98}>
        <Image skin="res/Image/strategy/goal.png" width={676} height={98} />
        <Image var="goalImg" x={10} y={6} width={84} height={84} />
        <Box x={88}>
          <Text var="infoTxt" x={20} y={12} fontSize={26} bold padding="0,10,0,0" />
          {/* The green of a reached goal can't be read on paper. */}
          <Image var="reachedImg" skin="res/Image/strategy/reached.png" sizeGrid="10,10,10,10" y={11} height={35} />
          <Text var="proTxt" y={12} fontSize={26} bold />
          <Text var="attrName_1" {...bonus} />
          <Text var="value_1" {...gain} />
          <Text var="attrName_2" {...bonus} />
          <Text var="value_2" {...gain} />
        </Box>
        <SmallButton var="goBtn" tone="sky" label="前往" {...action} />
        <SmallButton var="okBtn" tone="gold" label="领取" visible={false} {...action} />
        <Image var="okImg" skin="CyberCelebrity/claimed.png" x={532} y={26} visible={false} />
      </Box>
    </Rows>

    <Image var="iconImg" x={82} y={1204} width={128} height={128} anchorX={0.5} anchorY={0.5} />
    <Caption var="nameTxt" x={156} y={1166} fontSize={32} />
    <GoldText var="addTxt" x={156} y={1218} />
    <LightText var="curTxt" x={380} width={56} align="right" {...count} />
    <LightText var="totalTxt" x={438} {...count} />
    <Box var="activateBox" x={516} y={1168} width={180} height={72}>
      <GainButton var="activateBtn" label="激活" width={180} height={72} />
      <RedDot var="redPointImg" x={158} y={-4} />
    </Box>
    <Image var="imgActive" skin="CyberCelebrity/active.png" x={516} y={1176} visible={false} />
  </Page>
);
