import {
  Bar,
  Box,
  Button,
  Caption,
  centred,
  centredText,
  GoldText,
  Image,
  keys,
  LightNote,
  LightText,
  List,
  motion,
  Piece,
  PillTabs,
  RoundButton,
  Rows,
  SmallButton,
  Sprite,
  View,
} from '../kit';
import { BossRows, FoldButton, Head, Plate, TeamSlots } from '../kit/banquetSides';

const rim = { strokeColor: '#1c1040' };
const rank = { height: 34, fontSize: 20, valign: 'middle', bold: true } as const;

/** Head, fight point and hit points, as both fighters have them. */
const vitals = (who: 'my' | 'boss', width: number) => [
  <Head var={`img_${who}Head`} x={12} y={12} width={68} />,
  <Piece kind={who === 'my' ? 'avatar' : 'avatar_rose'} x={4} y={4} width={84} height={84} />,
  <LightText var={`txt_${who}Name`} x={90} y={4} width={width} height={30} fontSize={21} valign="middle" bold />,
  <LightNote text="人气" x={92} y={33} fontSize={20} />,
  <GoldText var={`txt_${who}Power`} x={138} y={33} width={130} fontSize={20} />,
  <Bar
    var={`pb_${who}Hp`}
    textVar={`txt_${who}Hp`}
    tone={who === 'my' ? 'mint' : 'rose'}
    x={90}
    y={58}
    width={width}
    height={27}
  />,
];

const shares = () => (
  <Box var="belongInfo" x={4} y={228}>
    <Box var="belongPanel">
      <Plate width={266} height={240} />
      <PillTabs var="tab_belong" labels="归属,嘉宾" x={46} y={4} width={214} height={46} space={2} labelSize={22} />
      <Box var="box_belong" x={6} y={52}>
        <Rows var="belongList" width={254} height={136} spaceY={0}>
          <Box width={254} height={34}>
            <LightText name="txt_rank" width={40} align="center" {...rank} />
            <LightText name="txt_name" x={48} width={120} {...rank} bold={false} />
            <Image name="img_teamFlag" skin="Ballroom/teammate.png" x={160} y={7} width={20} height={20} />
            <LightText name="txt_value" x={176} width={76} align="right" {...rank} bold={false} />
          </Box>
        </Rows>
        <SmallButton var="btn_seize" label="抢夺归属" x={47} y={138} width={160} height={46} labelSize={22} />
      </Box>
      <Box var="box_state" x={8} y={52} visible={false}>
        <BossRows var="stateList" width={250} height={180} rowHeight={30} fontSize={20} />
      </Box>
    </Box>
    <FoldButton var="btn_fold" x={24} y={1} />
  </Box>
);

/** It keeps to the top and the upper sides: the rest of the room belongs to the fighters. */
export default (
  <View
    width={720}
    height={1280}
    mouseThrough
    animations={[motion('beAttackAni', { 1: { alpha: keys(0, 0, 0.3, 1, 0.6, 0) } })]}
  >
    <Image var="img_beAttack" compId={1} skin="Ballroom/hurt.png" y={80} width={720} height={1200} alpha={0} />

    <Plate x={4} y={88} width={312} height={92}>
      {vitals('my', 212)}
      <Caption var="txt_myLevel" x={2} y={64} width={40} fontSize={20} align="center" {...rim} />
    </Plate>
    <List var="myBuffList" x={6} y={182} repeatX={5} spaceX={2} spaceY={2}>
      <Box width={44} height={44}>
        <Image name="img_icon" x={2} y={2} width={40} height={40} />
      </Box>
    </List>

    <Box var="targetInfo" x={322} y={88} visible={false}>
      <Plate width={394} height={92} />
      {vitals('boss', 240)}
      <Button var="btn_scan" skin="Ballroom/drops.png" x={336} y={20} width={52} height={52} />
      <Caption var="txt_dropTip" x={110} y={94} width={278} fontSize={20} align="right" color="#ffe9a8" {...rim} />
    </Box>

    <Plate x={486} y={232} width={230} height={46}>
      <LightNote text="合作机会" x={14} height={46} valign="middle" />
      <LightText var="txt_leftCnt" x={98} width={84} height={46} bold {...centredText} />
      <RoundButton kind="plus" var="btn_buy" x={184} width={45} height={47} />
    </Plate>
    <List var="skillList" x={642} y={282} repeatY={1} spaceX={2} anchorX={1}>
      <Box width={58} height={58}>
        <Image name="img_icon" width={58} height={58} />
        <Sprite name="img_mask" x={2} y={2} width={54} height={54} alpha={0.7} visible={false} />
        <Caption name="txt_cd" width={58} height={58} fontSize={26} visible={false} {...centredText} {...rim} />
      </Box>
    </List>
    <Image var="idleLight" skin="Ballroom/orbit.png" x={680} y={313} {...centred} />
    <Button
      var="btn_idle"
      skin="Ballroom/pause.png"
      selectedSkin="Ballroom/resume.png"
      x={646}
      y={279}
      width={68}
      height={68}
    />

    <Box var="teamInfo" y={472} overlaps>
      <TeamSlots x={4} />
      <FoldButton var="btn_teamFold" x={127} />
    </Box>
    {shares()}

    <Box var="buffDesc" width={720} height={1280} visible={false}>
      <Box var="box_buffDesc">
        <Piece kind="card_dusk" width={250} height={92} />
        <GoldText var="txt_buffName" x={18} y={14} width={214} />
        <LightText var="txt_buffDesc" x={18} y={52} width={214} fontSize={20} wordWrap />
      </Box>
    </Box>
  </View>
);
