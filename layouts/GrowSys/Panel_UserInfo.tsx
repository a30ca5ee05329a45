/*
 * Lays out the player's own page: the dressed figure with its title in the middle, name, level and
 * experience above, shortcut buttons at the sides, and popularity with the skill values below. The
 * buttons come from the bonuses table and the skill cells from skillLabels. Empty areas let taps
 * through to what lies beneath.
 */
import { colour } from '../../art/palette';
import { skillLabels } from '../../src/Modules/GrowSys/rules';
import {
  Box,
  Caption,
  DarkCard,
  GoldText,
  IconButton,
  Image,
  Label,
  LightNote,
  LightText,
  living,
  Piece,
  SmallButton,
  skin,
  swing,
  View,
} from '../kit';

/**
 * Var, icon file and label, top to bottom. The step is 116 from 226, so the second stands at 342,
 * level with btn_title on the other side.
 */
const bonuses = [
  ['BtnMaintainAttr', 'maintain', '保养加成'],
  ['BtnGemstoneAttr', 'chips', '芯片加成'],
  ['BtnRefineAttr', 'refine', '精炼加成'],
  ['BtnEquipSuit', 'suit', '套装'],
];

/**
 * Returns four loose pieces and no box, so flatMap puts them straight into CompAttr, where
 * txt_name_1 and txt_value_1 are direct children. The index also picks the picture, so the order
 * of the labels must match the picture numbers.
 */
const Skill = (name: string, i: number) => {
  // Three to a line: index 4 gives x = 1 * 220 and y = 1 * 76. The card has room for two lines.
  const [x, y] = [(i % 3) * 220, Math.floor(i / 3) * 76];
  return [
    <Piece kind="row_dark" x={x} y={y} width={212} height={70} />,
    <Image skin={`GrowSys/skill_${i + 1}.png`} x={x + 8} y={y + 7} width={56} height={56} />,
    <LightNote name={`txt_name_${i + 1}`} text={name} x={x + 74} y={y + 8} width={130} />,
    <LightText name={`txt_value_${i + 1}`} text="0" x={x + 74} y={y + 34} width={134} fontSize={26} bold />,
  ];
};

/**
 * The title swings 4 either way of its resting y of 192. The figure stretches from its resting
 * scale of 0.66, and since its box is anchored at the feet, those stay put while the top moves by
 * about 6.
 */
const breathing = living('living', swing(1, 'y', 188, 196, 4), swing(2, 'scaleY', 0.66, 0.666, 4));

/**
 * The experience bar lies 3 inside its track on every side: 338 - 6 = 332 and 26 - 6 = 20.
 */
export default (
  <View width={720} height={1280} mouseThrough animations={[breathing]}>
    <Image var="img_luxury" x={340} y={504} width={600} height={320} />
    <Box compId={2} x={360} y={896} scaleX={0.66} scaleY={0.66}>
      <Box var="img_fashion" x={-240} y={-960} />
    </Box>
    <Image var="img_title" compId={1} x={223} y={192} width={274} height={80} />

    <Piece kind="card_night" x={330} y={94} width={374} height={86} />
    <LightText var="txt_name" x={350} y={104} height={36} valign="middle" fontSize={26} bold />
    <GoldText var="txt_level" x={560} y={104} height={36} valign="middle" />
    <Piece kind="money" x={348} y={143} width={338} height={26} />
    <Box var="pp_exp" x={351} y={146} width={332} height={20}>
      <Image name="bar" {...skin('bar_mint')} height={20} />
    </Box>
    <Caption var="txt_exp" x={348} y={144} width={338} align="center" fontSize={20} strokeColor={colour.ink} />

    {bonuses.map(([name, icon, label], i) => (
      <IconButton var={name} icon={`EquipmentIcon/${icon}.png`} label={label} x={20} y={226 + i * 116} />
    ))}
    <IconButton var="btn_package" icon="EquipmentIcon/bag.png" label="背包" x={612} y={226} />
    <IconButton var="btn_title" icon="GrowSys/titles.png" label="称号" dot="titleRedPoint" x={612} y={342} />

    <DarkCard x={16} y={916} width={688} height={246} />
    <Caption text="人气" x={40} y={926} height={60} valign="middle" fontSize={30} strokeColor="#a35200" />
    <Label var="txt_fightPoint" x={112} y={930} font="1_Yellow" fontSize={42} />
    <SmallButton var="btn_attrInfo" tone="sky" label="详情" x={319} y={928} width={96} />
    <LightNote text="世界等级" x={506} y={944} fontSize={22} />
    <GoldText var="txt_worldLv" x={604} y={942} width={84} />
    <Box var="CompAttr" x={34} y={996}>
      {skillLabels.flatMap(Skill)}
    </Box>
  </View>
);
