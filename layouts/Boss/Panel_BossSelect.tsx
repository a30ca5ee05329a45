import { booths, hall } from '../../art/pictures/BossBallroom/plan';
import {
  Box,
  Caption,
  centredText,
  GoldText,
  Image,
  LightNote,
  LightText,
  living,
  Panel,
  Piece,
  RoundButton,
  Sprite,
  swing,
  View,
} from '../kit';
import { BossBox, Plate, RefreshButton, TeamBox } from '../kit/banquetSides';
import { beam } from './parts/searchlights';

const beams = [380, 1020, 1660];
/** Its top line runs along the carpet before the booths. */
const floor = { y: 784, width: 1900, height: 300 };

const booth = ({ x, y }: { x: number; y: number }, index: number) => (
  <Box name={`boss${index + 1}`} x={x} y={y - 340} width={240} height={370} anchorX={0.5} visible={false}>
    <Image name="img_idle" skin="res/Image/Ballroom/limelight.png" y={10} width={240} height={360} />
    <Sprite name="skNode" x={120} y={340} scaleX={0.8} scaleY={0.8} />
    <Image name="img_dead" skin="res/Image/Ballroom/cordon.png" y={254} width={240} height={130} visible={false}>
      <LightNote text="休息中" y={52} width={240} align="center" />
    </Image>
    <GoldText name="txt_leftTime" y={328} width={240} height={36} fontSize={26} visible={false} {...centredText} />
    <Plate y={10} width={240} height={44} solid={false} />
    <GoldText name="txt_name" x={12} y={10} width={138} height={44} {...centredText} />
    <LightText name="txt_level" x={150} y={10} width={78} height={44} fontSize={20} {...centredText} />
  </Box>
);

export default (
  <View
    width={720}
    height={1280}
    animations={[
      living('living', ...beams.map((_, i) => swing(i + 1, 'rotation', i % 2 ? 22 : -22, i % 2 ? -22 : 22, 2))),
    ]}
  >
    <Panel var="pl_banquet" width={720} height={1280} hScrollBarSkin="" overlaps>
      <Image var="img_bg" {...hall} />
      <Box width={hall.width} height={1}>
        {beams.map((x, i) => beam(i + 1, x, 1100))}
      </Box>
      <Box var="clickNode" y={floor.y - 30} width={hall.width} height={floor.height + 20} />
      {booths.map(booth)}
      <Box var="playerNode" {...floor} mouseThrough />
      <Sprite var="mainPlayerNode" x={1020} y={250} />
    </Panel>

    <BossBox x={2} y={92}>
      <LightText var="txt_leftTip" x={16} width={170} height={56} valign="middle" bold />
    </BossBox>
    <Plate x={406} y={250} width={140} height={44} />
    <GoldText var="txt_banquetLevel" x={406} y={250} width={140} height={44} fontSize={20} {...centredText} />
    <RefreshButton x={422} y={166} />
    <TeamBox y={92} />

    <Piece kind="page_head" width={720} height={84} solid />
    <RoundButton kind="back" var="btn_close" x={8} y={6} clickSoundType={3} />
    <Caption
      var="txt_title"
      x={76}
      y={6}
      width={162}
      height={64}
      fontSize={26}
      valign="middle"
      stroke={6}
      strokeColor="#35188f"
    />
  </View>
);
