import { gloss } from '../../art/palette';
import { range } from '../../tables/make';
import {
  Box,
  Caption,
  DarkCard,
  DarkRow,
  GainButton,
  GoldText,
  Image,
  keys,
  LightNote,
  LightText,
  List,
  MainButton,
  motion,
  Page,
  Piece,
  RedDot,
  RoundButton,
  Stars,
  springFrom,
} from '../kit';
import { hall, Locked, moving, NameSign, OnShow, Turntable } from './parts/showroom';

const shining = motion('shining', {
  [moving.charm]: springFrom(1.35, 0.4),
  [moving.stars]: springFrom(1.6, 0.5),
  [moving.rays]: { alpha: keys(0, 0, 0.15, 1, 1.2, 0), rotation: keys(0, 0, 1.2, 70) },
});

const line = { height: 48, valign: 'middle' } as const;
const action = { x: 30, y: 142, width: 250, height: 72 };
const dot = () => <RedDot name="img_redPoint" x={226} y={-4} />;

export default (
  <Page title="豪车外观" back="btn_close" backdrop={hall} animations={[shining]}>
    <Turntable list="skinList" back="btn_last" on="btn_next" />
    <NameSign />
    <Box compId={moving.stars} x={360} y={270} mouseEnabled={false}>
      <Stars var="topStarList" x={-102} y={-22} size={44} />
    </Box>
    <OnShow />

    <DarkCard x={14} y={714} width={692} height={556} />
    <List var="carList" x={103} y={706} width={514} height={196} repeatY={1} spaceX={10} hScrollBarSkin="">
      <Box width={121} height={196} solid>
        <Image name="img_bg" skin="Common/k_3.png" x={60} y={151} width={121} height={121} anchorX={0.5} anchorY={1}>
          <Image name="img_icon" x={5} y={28} width={111} height={62} />
          <Caption name="txt_desc" text="收集碎片" y={86} width={121} align="center" fontSize={22} />
          <Piece kind="tick" name="img_selected" x={78} y={78} width={38} height={38} />
        </Image>
        <Image name="img_flag" skin="LuxuryCar/car_title_2.png" width={80} height={27} />
        <LightText name="txt_name" y={158} width={121} align="center" fontSize={22} />
        <RedDot name="img_redPoint" x={92} y={28} />
      </Box>
    </List>
    <RoundButton kind="left" var="little_btn_last" x={32} y={772} width={56} height={60} />
    <RoundButton kind="right" var="little_btn_next" x={632} y={772} width={56} height={60} />
    <RedDot var="lastRedPoint" x={66} y={762} />
    <RedDot var="nextRedPoint" x={666} y={762} />

    <Piece kind="line" x={40} y={906} width={640} height={3} alpha={0.4} />
    <Locked var="lockImg" text="集齐碎片即可激活">
      <LightNote text="激活后属性永久生效，升星可继续提高" x={-130} y={304} width={600} align="center" fontSize={26} />
    </Locked>
    <Box var="titleBox" x={62} y={930} width={596} height={44}>
      <Stars var="curStarList" size={44} />
      <Image var="arrowsImg" skin="LuxuryCar/onward.png" x={250} y={2} width={96} height={40} />
      <Stars var="nextStarList" x={392} size={44} />
    </Box>
    <DarkRow var="attrBox" x={32} y={1010} width={336} height={236}>
      <GoldText var="attrNameTxt" y={16} width={336} align="center" fontSize={28} />
      {range(1, 3).flatMap(n => [
        <LightNote name={`effectName${n}`} x={30} y={22 + 48 * n} fontSize={26} {...line} />,
        <LightText name={`effectValue${n}`} x={88} y={22 + 48 * n} fontSize={26} bold {...line} />,
        <LightText name={`effectAddValue${n}`} x={216} y={22 + 48 * n} fontSize={26} color={gloss.mint[0]} {...line} />,
      ])}
    </DarkRow>
    <DarkRow var="box_upgrade" x={378} y={1010} width={310} height={236}>
      <Box var="itemNode" x={12} y={14} scaleX={0.9} scaleY={0.9} />
      <LightNote text="碎片来源" x={140} y={36} fontSize={22} />
      <LightText var="getwayTxt" x={140} y={72} width={160} />
      <MainButton var="btn_activate" label="激活" {...action} visible={false}>
        {dot()}
      </MainButton>
      <GainButton var="btn_upgrade" label="升星" {...action}>
        {dot()}
      </GainButton>
    </DarkRow>
    <Image var="maxImg" skin="LuxuryCar/topStar.png" x={378} y={1074} width={310} height={104} visible={false} />
  </Page>
);
