import {
  Banner,
  Box,
  Button,
  DarkCard,
  GainButton,
  GoalRow,
  GoldText,
  Image,
  LightText,
  List,
  Page,
  pageEdge,
  RedDot,
  Rows,
  skin,
} from '../kit';

const main = { x: 466, y: 190, width: 200, height: 72, visible: false };

export default (
  <Page title="累充豪礼" back="closeBtn" backdrop="res/Image/Weal/hall.jpg">
    <Banner
      y={pageEdge.top}
      height={260}
      picture="res/Image/Charge/3days_bg_pink.jpg"
      figure="res/DragonBones/Weal/hostess.sk"
      headline="res/Image/Charge/3days_txt_d.png"
      text="达成目标，好礼寄到邮箱"
    />
    <DarkCard x={14} y={362} width={692} height={310}>
      <List var="listBtn" x={14} y={14} width={664} height={70} repeatY={1} hScrollBarSkin="">
        <Box width={166} height={70}>
          <Button
            var="btn"
            {...skin('segment_off')}
            selectedSkin="Common/segment_on.png"
            y={8}
            width={162}
            height={58}
            labelSize={22}
            labelColors="#5a3a9c,#5a3a9c,#ffffff"
          />
          <RedDot var="dot" x={136} />
        </Box>
      </List>
      <LightText text="单日累计充值满" x={30} y={100} height={52} valign="middle" fontSize={28} bold />
      <Image skin="Common/token_diamond.png" x={234} y={104} width={44} height={44} />
      <GoldText var="mt1" x={284} y={100} width={120} height={52} valign="middle" fontSize={42} />
      <LightText var="paidToday" x={420} y={100} width={246} height={52} align="right" valign="middle" fontSize={22} />
      <List var="list" x={24} y={172} width={430} height={110} repeatY={1} spaceX={6} hScrollBarSkin="">
        <Box width={108} height={110} />
      </List>
      <GainButton var="btnPay" label="未达成" gray {...main} />
      <GainButton var="btnGet" dot="getRed" {...main} />
    </DarkCard>
    <Rows var="listItem" x={14} y={690} width={692} height={590}>
      <GoalRow width={692} height={180} goal="t1" awards="box1" button="btn1" stamp="gotImg" />
    </Rows>
  </Page>
);
