import { Box, Card, Image, LightNote, LightText, List, MainButton, Mask, Piece, Text, View, Window } from '../kit';
import { Classroom, PupilSheet } from './parts/pieces';

const course = { width: 206, height: 380 };
const line = { width: course.width, align: 'center' } as const;
const count = { width: 58, height: 32, valign: 'middle', fontSize: 22, bold: true } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="开始培训" close="btnClose" dark y={190} height={900}>
      <Card kind="card_on" y={6} width={640} height={256}>
        <Box x={6} y={6}>
          <Classroom />
          <PupilSheet bar="previewProgressBar">
            <LightNote text="以上是完成培训后的进度" y={182} width={316} align="center" />
          </PupilSheet>
        </Box>
      </Card>
      <List var="trainList" y={282} width={640} height={course.height} repeatY={1} spaceX={11} hScrollBarSkin="">
        <Card {...course}>
          <Piece kind="card_gold" var="imgSelected" {...course} />
          <Text var="textName" y={16} fontSize={30} bold {...line} />
          <Image var="emblem" x={23} y={56} width={160} height={116} />
          <Text var="textDesc1" y={180} fontSize={22} {...line} />
          <Text var="textDesc2" y={212} fontSize={22} bold {...line} />
          <Box var="itemBox" x={56} y={244} width={94} height={94} />
          <Piece kind="panel_dark" var="countBox" x={43} y={338} width={120} height={32}>
            <LightText var="curNum" align="right" {...count} />
            <LightText var="costNum" x={58} {...count} />
          </Piece>
          <Piece kind="check_on" var="tick" x={158} y={10} width={38} height={38} />
        </Card>
      </List>
      <MainButton var="btnTrain" label="开始培训" x={185} y={688} width={270} height={78} />
    </Window>
  </View>
);
