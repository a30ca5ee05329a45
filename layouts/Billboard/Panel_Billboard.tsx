import { colour } from '../../art/palette';
import { inset, posterSizes } from '../../art/pictures/Billboard/posters';
import { tabStep } from '../../src/Modules/Billboard/enums';
import { billboard } from '../../tables/slots';
import {
  Box,
  Button,
  Caption,
  centredText,
  GoldText,
  Image,
  LightText,
  List,
  living,
  Page,
  Piece,
  RedDot,
  RoundButton,
  Rows,
  SmallButton,
  skin,
} from '../kit';
import { scenery, spotlights } from '../kit/shows';

const lights = spotlights([20, 1290, 196], [700, 1290, 164]);
const tabsWidth = tabStep * Math.min(6, new Set(billboard.map(({ page }) => page)).size);

/** Where things lie within the picture of each kind of poster. */
const arrangements = {
  big: {
    room: { y: -110 },
    figure: { x: 300, y: -12, scaleX: 0.73, scaleY: 0.73 },
    holder: { x: 14, y: 140 },
    vacancy: { x: 170, y: 140 },
    badges: { contest: 36, protection: 86 },
  },
  small: {
    room: { x: -17, scaleX: 0.77, scaleY: 0.77 },
    figure: { x: -43, y: 10, scaleX: 0.8, scaleY: 0.8 },
    holder: { x: 4, y: 290 },
    vacancy: { x: 149, y: 366 },
    badges: { contest: 242, protection: 24 },
  },
};

const Badge = ({
  name,
  sign,
  textVar,
  y,
  color,
}: {
  name: string;
  sign: string;
  textVar: string;
  y: number;
  color: string;
}) => (
  <Box var={name} y={y} width={196} height={42} visible={false}>
    <Piece kind="card_dusk" width={196} height={42} />
    <Image skin={sign} x={6} y={3} width={36} height={36} />
    <LightText var={textVar} x={42} width={146} height={42} fontSize={22} bold color={color} {...centredText} />
  </Box>
);

/** For `BillboardItemRender`. */
const Poster = ({ kind }: { kind: keyof typeof posterSizes }) => {
  const { width, height } = posterSizes[kind];
  const picture = { width: width - 2 * inset.side, height: height - inset.side - inset.top };
  const { room, figure, holder, vacancy, badges } = arrangements[kind];
  return (
    <Box width={width} height={height}>
      <Box var="poster" x={inset.side} y={inset.top} {...picture} mouseEnabled={false}>
        <Image var="bgImg2" {...picture} />
        <Box var="primpBox" {...room} {...scenery} />
        {kind === 'big' && <Image skin="Billboard/shade.png" width={440} height={picture.height} />}
        <Box var="roleSkContainer" {...figure} {...scenery} />
        <Box var="nameBg" width={290} height={122} {...holder}>
          <Piece kind="card_dusk" width={290} height={122} />
          <Caption var="labName" x={20} y={12} fontSize={30} strokeColor={colour.night} />
          <GoldText var="labRq" x={20} y={54} fontSize={22} />
          <LightText var="labGh" x={20} y={84} fontSize={22} color={colour.lilac} />
        </Box>
        <Image var="imgNo" skin="Billboard/vacancy.png" anchorX={0.5} anchorY={0.5} {...vacancy} visible={false} />
        <Box x={holder.x}>
          <Badge name="imgFight" sign="Billboard/fight.png" textVar="labZdz" y={badges.contest} color="#ff9cc8" />
          <Badge name="timeImg" sign="Billboard/shield.png" textVar="labTime" y={badges.protection} color="#8fe0ff" />
        </Box>
      </Box>
      <Image var="bgImg1" width={width} height={height} />
      <Caption
        var="labSlot"
        x={76}
        y={4}
        width={152}
        height={50}
        fontSize={28}
        stroke={5}
        strokeColor={colour.night}
        {...centredText}
      />
      <GoldText var="labCc" x={width - 172} y={height - 46} width={146} height={42} fontSize={24} {...centredText} />
      <RedDot var="dot" x={width - 36} y={2} />
    </Box>
  );
};

const wall = { x: 18, y: 170, width: 684, height: 1000 };

export default (
  <Page
    title="推荐位"
    back="btn_close"
    help="ImgIntro"
    backdrop="res/Image/Billboard/tjw_01_bg.png"
    animations={[living('living', ...lights.motions)]}
  >
    <Box var="clickArea" x={18} y={94} width={300} height={68}>
      <Piece kind="pill_night" x={20} y={8} width={260} height={52} />
      <Image skin="Billboard/card.png" y={-2} />
      <LightText text="推荐卡" x={72} height={68} valign="middle" fontSize={22} />
      <GoldText var="txtTimes" x={142} width={94} height={68} fontSize={28} {...centredText} />
      <Piece kind="btn_plus" x={240} y={4} width={58} height={62} />
    </Box>
    <SmallButton var="tjBtn" tone="gold" label="我的收益" dot="awardDot" x={452} y={96} width={180} height={62} />

    <Rows var="list1" {...wall} spaceY={4}>
      <Poster kind="big" />
    </Rows>
    <Rows var="list2" {...wall} repeatX={2} spaceX={8} spaceY={6} visible={false}>
      <Poster kind="small" />
    </Rows>
    <Box alpha={0.45} {...scenery}>
      {lights.nodes}
    </Box>

    <RoundButton kind="left" var="vipbtnL2" x={282 - tabsWidth / 2} y={1198} />
    <List var="list3" x={360 - tabsWidth / 2} y={1202} width={tabsWidth} height={60} repeatY={1} hScrollBarSkin="">
      <Box width={tabStep} height={60}>
        <Button
          var="btn"
          {...skin('segment_off')}
          selectedSkin="Common/segment_on.png"
          x={7}
          width={68}
          height={60}
          labelSize={28}
          labelColors="#7b5cb8,#7b5cb8,#ffffff"
        />
        <Piece var="line" kind="page_dot_off" x={tabStep - 4} y={26} width={8} height={8} />
        <RedDot var="dot" x={tabStep - 34} y={-2} />
      </Box>
    </List>
    <RoundButton kind="right" var="vipbtnR2" x={374 + tabsWidth / 2} y={1198} />
  </Page>
);
