import { roomSize } from '../../art/pictures/Train/rooms';
import {
  Box,
  Caption,
  centredText,
  GainButton,
  GoldText,
  Image,
  LightText,
  Mask,
  Piece,
  Rows,
  SmallButton,
  View,
  Window,
} from '../kit';
import { Classroom, PupilSheet } from './parts/pieces';

const cell = { width: 640, height: 256 };
const inside = { x: 6, y: 6, ...roomSize };

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="培训中心" close="btnClose" dark y={84} height={1150}>
      <Rows var="slotList" y={4} width={cell.width} height={928} spaceY={10}>
        <Box {...cell}>
          <Piece kind="card_mist" var="bgImg" {...cell} />
          <Image var="lockBox" skin="res/Image/Train/shut.png" {...inside} visible={false}>
            <Piece kind="lock" x={282} y={30} width={64} height={76} />
            <Piece kind="pill_night" x={194} y={122} width={240} height={52} />
            <LightText text="开放条件" x={218} y={122} width={104} height={52} valign="middle" />
            <GoldText var="textCost" x={322} y={122} width={96} height={52} fontSize={28} {...centredText} />
          </Image>
          <Image var="imgAdd" skin="res/Image/Train/vacant.png" {...inside} visible={false}>
            <Piece kind="btn_plus" x={266} y={58} width={96} height={102} />
            <Caption text="选择朋友" x={234} y={168} width={160} align="center" fontSize={30} stroke={6} />
          </Image>
          <Box var="cardInfoBox" {...inside}>
            <Classroom />
            <PupilSheet>
              <SmallButton var="btnEndTrain" tone="lilac" x={68} y={168} width={180} />
            </PupilSheet>
            <Piece kind="pill_night" var="cdBox" x={66} y={200} width={160} height={38}>
              <Image skin="Train/hourglass.png" x={6} width={38} height={38} />
              <GoldText var="textCd" x={40} width={112} height={38} {...centredText} />
            </Piece>
            <Image
              var="textComplete"
              skin="Train/done.png"
              x={146}
              y={219}
              anchorX={0.5}
              anchorY={0.5}
              visible={false}
            />
          </Box>
        </Box>
      </Rows>
      <GainButton var="btnCompleteAll" label="一键完成" dot="imgRedPoint" x={185} y={948} width={270} height={78} />
    </Window>
  </View>
);
