import {
  Box,
  type BoxProps,
  Caption,
  DarkPaper,
  Frame,
  GainButton,
  Image,
  LightNote,
  LightText,
  MainButton,
  Mask,
  Piece,
  RedDot,
  RoundButton,
  Skeleton,
  Stars,
  turning,
  View,
} from '../kit';
import { Luxury } from '../kit/dresses';

const raysId = 1;
const action = { x: 300, y: 770, width: 300, height: 84 };

/** Four attributes below each other, each with its value behind its name. */
const column = (prefix: string, x: number, color: string) =>
  [1, 2, 3, 4].map(i => (
    <LightText name={`${prefix}txt${i}`} x={x} y={448 + i * 46} fontSize={28}>
      <LightText name={`${prefix}vtxt${i}`} fontSize={28} bold color={color} />
    </LightText>
  ));

const Form = ({ children, ...box }: BoxProps) => (
  <Box width={720} height={900} mouseThrough {...box}>
    <Image name="img_bg" skin="Common/k_2.png" x={360} y={302} width={208} height={208} anchorX={0.5} anchorY={1}>
      <Image name="img_icon" x={18} y={15} width={172} height={172} />
    </Image>
    <Luxury name="luxury" x={230} y={406} />
    <LightNote name="getwayTxt" x={70} y={700} width={580} align="center" fontSize={22} />
    <Box name="itemNode" x={126} y={744} />
    {children}
  </Box>
);

export default (
  <View width={720} height={1280} animations={[turning(raysId, 16)]}>
    <Mask />
    <Frame y={180} width={720} height={920}>
      <Piece kind="popup_dark" x={43} y={330} width={634} height={590} />
      <Image skin="res/Image/WebCastPrimp/shopWindow.png" x={40} width={640} height={384} />
      <Piece kind="rays" compId={raysId} x={360} y={198} width={360} height={360} anchorX={0.5} anchorY={0.5} />
      <Piece kind="ribbon_rose" x={170} y={-30} width={380} height={76} />
      <Caption
        var="nameTxt"
        x={230}
        y={-24}
        width={260}
        height={52}
        align="center"
        valign="middle"
        fontSize={32}
        strokeColor="#9c1f5c"
      />
      <DarkPaper x={76} y={472} width={568} height={212} />

      <Form var="box1">
        {column('a', 286, '#ffe27a')}
        <GainButton name="btn_activate" label="激活" {...action}>
          <RedDot name="img_redPoint" x={274} y={-4} />
        </GainButton>
      </Form>
      <Form var="box2" visible={false}>
        <Stars name="starList" x={243} y={320} size={50} />
        {column('a', 111, '#ffe27a')}
        {column('na', 420, '#8bf0c9')}
        <Image name="arrowImg" skin="WebCastPrimp/forward.png" x={332} y={554} />
        <MainButton name="btn_upgrade" label="升星" {...action}>
          <RedDot name="img_redPoint" x={274} y={-4} />
        </MainButton>
        <Image
          name="maxImg"
          skin="WebCastPrimp/max.png"
          x={360}
          y={790}
          scaleX={1.5}
          scaleY={1.5}
          anchorX={0.5}
          anchorY={0.5}
        />
      </Form>
      <Skeleton
        var="glitter"
        url="res/DragonBones/WebCastPrimp/glitter.sk"
        visible={false}
        x={360}
        y={198}
        scaleX={1.3}
        scaleY={1.3}
      />
      <RoundButton var="btnReturn" x={632} y={-18} />
    </Frame>
  </View>
);
