import { routeLines } from '../../art/pictures/PVE/route';
import {
  Box,
  Button,
  Caption,
  Image,
  LightText,
  living,
  Page,
  Panel,
  Piece,
  RedDot,
  RoundButton,
  Skeleton,
  skin,
  swing,
} from '../kit';
import { strollers, strolling } from './parts/strollers';

const stage = { width: 720, height: 1280 };
const bar = { x: 136, y: 62, width: 504 };

/** A box stands at the point of the bar that must be reached to open it. */
const StarBox = ({ number }: { number: number }) => (
  <Box
    name={`Box${number}`}
    x={bar.x + (bar.width * number) / 3}
    y={-26}
    width={124}
    height={152}
    anchorX={0.5}
    scaleX={0.8}
    scaleY={0.8}
  >
    <Image name="Image" skin={`PVENew/box_${number}.png`} />
    <Image name="getImg" skin="PVENew/opened.png" x={72} y={48} />
    <Image skin="PVENew/threshold.png" x={14} y={108} />
    <Image name="pointImg" x={14} y={108} />
    <LightText name="Text" x={52} y={108} width={48} height={40} align="center" valign="middle" fontSize={28} bold />
  </Box>
);

export default (
  <Page
    title="关卡"
    back="btnReturn"
    animations={[
      living('living', swing(1, 'y', 176, 196, 3), swing(1, 'x', 196, 250), swing(1, 'rotation', -4, 4, 2)),
      strolling,
    ]}
  >
    <Panel var="stageContainer" {...stage} hScrollBarSkin="">
      <Box var="stageContent" {...stage}>
        <Image var="container1" {...stage} />
        <Image var="container2" {...stage} />
        <Skeleton var="life" mouseEnabled={false} />
        <Image compId={1} skin="PVENew/balloon.png" x={196} y={176} anchorX={0.5} />
        <Box var="boxLine" mouseEnabled={false}>
          {routeLines.map(({ place }, i) => (
            <Image name={`line${i}`} skin={`res/Image/PVE/Route_UnLock_${i + 1}.png`} {...place} />
          ))}
        </Box>
        {strollers}
        <Box var="boxStage" {...stage} mouseThrough />
        <Box var="boxTip" {...stage} mouseThrough />
      </Box>
    </Panel>

    <Image skin="PVENew/titleBoard.png" x={110} y={94} />
    <Caption
      var="textTitle"
      x={180}
      y={97}
      width={350}
      height={64}
      align="center"
      valign="middle"
      fontSize={32}
      strokeColor="#35188f"
    />
    <Button var="btn_chapterSelect" x={460} y={94} width={150} height={70} />
    <RedDot var="redPoint" x={580} y={90} />
    <RoundButton kind="left" var="btnLastChapter" x={32} y={97} />
    <RoundButton kind="right" var="btnNextChapter" x={624} y={97} />

    <Box var="mainTaskNode" x={8} y={956} width={420} height={92} mouseThrough />
    <Box var="energyView" x={490} y={972} width={222} height={60}>
      <Image skin="PVENew/energyPlate.png" x={14} />
      <Image skin="Common/token_power.png" x={16} y={6} width={48} height={48} />
      <LightText var="textEnergy" x={54} width={116} height={60} align="center" valign="middle" bold />
      <RoundButton kind="plus" var="btnAddEnergy" x={168} y={5} width={48} height={51} />
    </Box>

    <Box var="boxView" x={8} y={1058} width={704} height={104}>
      <Image skin="PVENew/dock.png" />
      <LightText name="txt_curStar" x={16} y={62} width={100} align="center" fontSize={26} bold />
      <Piece kind="money" x={bar.x - 4} y={bar.y} width={bar.width + 8} height={28} />
      <Box name="ProgressBar" {...bar} y={bar.y + 4} height={20}>
        <Image name="bar" {...skin('bar_gold')} height={20} />
      </Box>
      {[1, 2, 3].map(number => (
        <StarBox number={number} />
      ))}
    </Box>
  </Page>
);
