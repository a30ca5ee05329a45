import {
  Box,
  Caption,
  Image,
  LightText,
  List,
  living,
  MainButton,
  Note,
  OtherButton,
  Page,
  Panel,
  Piece,
  RedDot,
  swing,
  Text,
} from '../kit';
import { FavourBar, StarSlots, wine } from '../kit/soulMates';

const Portrait = ({ y }: { y: number }) => (
  <Box x={18} y={y}>
    <Image var="ImageIcon" width={153} height={153} />
    <Image skin="SoulMate/portraitFrame.png" x={-6} y={-6} width={165} height={165} />
  </Box>
);

const friend = (
  <Box width={680} height={185}>
    <Image var="Bg" width={680} height={185} />
    <Portrait y={14} />
    <Text var="TextName" x={196} y={24} width={170} fontSize={38} bold />
    <Image skin="SoulMate/heart.png" x={372} y={24} width={50} height={46} />
    <Text var="TextLevel" x={428} y={30} width={100} fontSize={30} color={wine} bold />
    <StarSlots var="StarNode" x={192} y={76} size={40} />
    <Text text="魅力" x={198} y={127} />
    <Text var="TextCharm" x={258} y={122} width={200} fontSize={32} color={wine} bold />
    <Piece kind="btn_right" x={590} y={58} width={64} height={68} />
    <RedDot var="ImagePointRed" x={632} y={52} />
  </Box>
);

const stranger = (
  <Box width={680} height={191}>
    <Image var="Bg" width={680} height={191} />
    <Portrait y={17} />
    <Text var="TextName" x={196} y={18} width={280} fontSize={34} bold />
    <Note var="TextDes" x={196} y={66} width={460} height={54} color="#5f4488" wordWrap />
    <Image skin="SoulMate/tokenBed.png" x={192} y={128} width={326} height={40} />
    <FavourBar var="Slider" x={208} y={141} width={200} height={15} />
    <LightText
      var="TextPieceCount1"
      x={412}
      y={128}
      width={50}
      height={40}
      align="right"
      valign="middle"
      fontSize={26}
      strokeColor="#ffffff"
      bold
    />
    <LightText var="TextPieceCount2" x={463} y={128} width={52} height={40} valign="middle" />
    <MainButton var="BtnKnow" label="结交" x={528} y={116} width={136} height={60} />
    <OtherButton var="BtnGet" label="获取" x={528} y={116} width={136} height={60} visible={false} />
    <RedDot var="ImageRedPoint" x={642} y={110} />
  </Box>
);

const lanterns = [
  { compId: 1, x: 70, y: 170, width: 44, height: 60 },
  { compId: 2, x: 640, y: 230, width: 36, height: 49 },
  { compId: 3, x: 170, y: 290, width: 26, height: 35 },
];

export default (
  <Page
    title="知己"
    back="BtnClose"
    backdrop="res/Image/SoulMate/hy_003.png"
    animations={[living('living', ...lanterns.map(({ compId, y }) => swing(compId, 'y', y, y - 26, compId + 1)))]}
  >
    {lanterns.map(lantern => (
      <Image skin="SoulMate/lantern.png" {...lantern} />
    ))}
    <List var="bossSkillList" x={8} y={82} width={704} height={64} repeatY={1} mouseEnabled={false}>
      <Box width={44} height={64}>
        <Image name="ImageSkillIcon" skin="SoulMate/charm.png" width={44} height={64} />
      </Box>
    </List>
    <Image skin="SoulMate/banner.png" x={130} y={474} width={460} height={80} />
    <Caption text="知己总魅力" x={202} y={491} width={156} align="right" fontSize={27} strokeColor={wine} />
    <Caption
      var="textTotalCharm"
      x={374}
      y={485}
      width={176}
      fontSize={38}
      color="#fff0a8"
      strokeColor={wine}
      stroke={6}
    />
    <Panel var="PanelView" x={20} y={566} width={680} height={714} vScrollBarSkin="">
      <Box name="HasKnow">
        <List var="ListHasKnow" width={680} height={203} repeatX={1} spaceY={8}>
          {friend}
        </List>
      </Box>
      <Box name="NotKnow" y={238}>
        <Image skin="SoulMate/flourish.png" x={90} y={-40} width={500} height={30} />
        <Caption text="尚未结识" y={-40} width={680} align="center" />
        <List var="ListNotKnow" width={680} height={438} repeatX={1} spaceY={8}>
          {stranger}
        </List>
      </Box>
    </Panel>
  </Page>
);
