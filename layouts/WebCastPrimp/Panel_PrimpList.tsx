import {
  Box,
  Caption,
  centred,
  DarkCard,
  GainButton,
  Image,
  LightNote,
  LightText,
  MainButton,
  OtherButton,
  Page,
  Piece,
  RedDot,
  RoundButton,
  ScaleList,
  Stars,
} from '../kit';
import { DressShelf, Luxury } from '../kit/dresses';

/** The place of two buttons, of which only one shows at a time. */
const action = { x: 116, y: 50, width: 170, height: 70 };
const buttonDot = <RedDot name="img_redPoint" x={146} y={-4} />;

export default (
  <Page titleVar="titleTxt" back="closeBtn" backdrop="res/Image/WebCast/live_attire_2.png">
    <ScaleList var="skinList" y={200} width={720} height={380} hScrollBarSkin="" maxScale={380 / 170} scaleIndex={1}>
      <Box y={380} width={170} height={170} anchorY={1}>
        <Box name="box_content" x={10} y={18}>
          <Image name="itemImg" width={150} height={150} />
        </Box>
      </Box>
    </ScaleList>
    <Piece kind="ribbon_rose" x={170} y={128} width={380} height={76} />
    <Caption
      var="nameTxt"
      x={230}
      y={134}
      width={260}
      height={52}
      align="center"
      valign="middle"
      fontSize={32}
      strokeColor="#9c1f5c"
    />
    <RoundButton var="btn_last" kind="left" x={20} y={590} />
    <RoundButton var="btn_next" kind="right" x={636} y={590} />
    <RedDot var="lastRedPoint" x={60} y={584} />
    <RedDot var="nextRedPoint" x={676} y={584} />
    <Stars var="starList" x={243} y={588} size={50} />
    <Piece var="lockImg" kind="lock" x={330} y={580} width={60} height={60} />

    <DarkCard x={20} y={668} width={680} height={312}>
      <Luxury textVar="powerTxt" x={24} y={18} />
      {[1, 2, 3, 4].map(i => (
        <Box var={`eff${i}`} x={32} y={40 + i * 43}>
          <LightText name={`effName${i}`} fontSize={26} />
          <LightText name={`effValue${i}`} x={70} fontSize={26} bold color="#ffe27a" />
          <LightText name={`effAddValue${i}`} x={190} fontSize={26} bold color="#8bf0c9" />
        </Box>
      ))}
      <Box var="box_upgrade" x={366} y={80}>
        <Box var="itemNode" y={30} scaleX={0.85} scaleY={0.85} />
        <GainButton var="btn_activate" label="激活" {...action}>
          {buttonDot}
        </GainButton>
        <OtherButton var="btn_upgrade" label="升星" visible={false} {...action}>
          {buttonDot}
        </OtherButton>
      </Box>
      <Image var="maxImg" skin="WebCastPrimp/max.png" x={520} y={166} {...centred} />
      <MainButton var="primpBtn" label="使用" x={482} y={16} width={170} height={64} />
      <Image var="selectImg" skin="WebCastPrimp/inUse.png" x={567} y={46} scaleX={0.8} scaleY={0.8} {...centred} />
      <LightNote var="getwayTxt" x={32} y={266} width={616} fontSize={22} />
    </DarkCard>

    <Box y={992} width={720} height={288}>
      <Image skin="res/Image/WebCastPrimp/drawer.png" width={720} height={288} />
      <Caption text="全部款式" width={720} height={62} align="center" valign="middle" fontSize={28} />
      <DressShelf var="list" x={52} y={64} />
      <RoundButton var="little_btn_last" kind="left" x={1} y={108} width={50} height={54} />
      <RoundButton var="little_btn_next" kind="right" x={669} y={108} width={50} height={54} />
    </Box>
  </Page>
);
