import { colour } from '../../art/palette';
import { partNames } from '../../src/Modules/Common/enums';
import {
  Badge,
  Box,
  Caption,
  IconButton,
  Image,
  Label,
  LightText,
  living,
  type Moves,
  motion,
  Piece,
  RedDot,
  SmallButton,
  skin,
  swing,
  View,
} from '../kit';

const isLeft = (i: number) => i % 2 === 0;
const slotX = (i: number) => (isLeft(i) ? 18 : 582);
const levelPlate = { x: 26, y: -16, width: 68, height: 28 };

const Slot = (name: string, i: number) => (
  <Box name={`equipmentSlot${i + 1}`} compId={i + 1} x={slotX(i)} y={226 + (i >> 1) * 176} width={120} height={150}>
    <Image name="socket" skin="EquipmentIcon/wornSocket.png" x={-4} y={-2} width={128} height={156} />
    <Image name="img_bg" skin="EquipmentIcon/socket.png" x={10} y={10} width={100} height={100} />
    <Image
      name="defaultEquipment"
      skin={`EquipmentIcon/equip_icon_00${i + 1}.png`}
      x={28}
      y={26}
      width={64}
      height={64}
    />
    <Image name="img_add" skin="EquipmentIcon/equip_13.png" x={76} y={74} width={38} height={40} />
    <Image name="levelPlate" skin="EquipmentIcon/levelPlate.png" {...levelPlate} />
    <Caption
      name="TxtMaintainLv"
      {...levelPlate}
      align="center"
      valign="middle"
      fontSize={20}
      color="#ffe184"
      strokeColor={colour.night}
      stroke={2}
    />
    <LightText text={name} y={123} width={120} align="center" fontSize={21} />
    <Piece kind="rays" name="flash" x={60} y={60} width={240} height={240} anchorX={0.5} anchorY={0.5} alpha={0} />
    <RedDot name="img_redPoint" x={100} y={-8} />
  </Box>
);

const beams = [
  { compId: 11, x: 150, rotation: -19 },
  { compId: 12, x: 570, rotation: 19 },
];

/** The slots slide in from the sides, and the spotlights turn to the figure. */
const arriving: Moves = Object.fromEntries([
  ...partNames.map((_, i) => {
    const [start, x] = [0.04 * i, slotX(i)];
    const outside = x + (isLeft(i) ? -150 : 150);
    return [
      i + 1,
      {
        x: [
          [start, outside, 'backOut'],
          [start + 0.3, x],
        ],
      },
    ];
  }),
  ...beams.map(({ compId, rotation }) => [
    compId,
    {
      rotation: [
        [0, -rotation, 'sineInOut'],
        [0.8, rotation],
      ],
    },
  ]),
]);

const shining = living('living', ...beams.map(({ compId }, i) => swing(compId, 'alpha', 1, 0.55, 4 + i)));

const buttons = [
  ['BtnMaintainAttr', 'maintain', '保养加成'],
  ['BtnGemstoneAttr', 'chips', '芯片加成'],
  ['BtnRefineAttr', 'refine', '精炼加成'],
  ['BtnEquipSuit', 'suit', '套装'],
  ['btn_package', 'bag', '背包', 'imgRedPoint'],
  ['btn_recycle', 'recycle', '回收', 'recycle_red'],
];

export default (
  <View width={720} height={1280} mouseThrough animations={[motion('arriving', arriving), shining]}>
    {beams.map(beam => (
      <Image
        skin="res/Image/Equipment/beam.png"
        y={170}
        width={300}
        height={720}
        anchorX={0.5}
        blendMode="lighter"
        {...beam}
      />
    ))}
    <Box var="img_fashion" x={211} y={292} scaleX={0.62} scaleY={0.62} />

    <Piece kind="card_night" x={180} y={200} width={360} height={80} />
    <Badge textVar="txt_level" kind="tag" x={196} y={208} width={56} />
    <LightText
      var="txt_name"
      x={256}
      y={208}
      width={268}
      height={34}
      valign="middle"
      fontSize={26}
      bold
      padding="0,0,0,8"
    />
    <Piece kind="money" x={196} y={247} width={328} height={26} />
    <Box var="pp_exp" x={199} y={250} width={322} height={20}>
      <Image name="bar" {...skin('bar_mint')} height={20} />
    </Box>
    <Caption
      var="txt_exp"
      x={196}
      y={247}
      width={328}
      height={26}
      align="center"
      valign="middle"
      fontSize={20}
      strokeColor={colour.ink}
    />

    <Box var="box_defaultItem" width={720} height={940} mouseThrough>
      {partNames.map(Slot)}
    </Box>

    <Piece kind="tip" x={60} y={950} width={600} height={72} />
    <Caption text="人气" x={190} y={952} height={72} valign="middle" fontSize={32} strokeColor="#a35200" />
    <Label var="txt_fightPoint" x={268} y={959} font="1_Yellow" fontSize={46} />
    <SmallButton var="btn_attrInfo" tone="sky" label="详情" x={475} y={958} width={96} />

    <Image skin="res/Image/Equipment/desk.png" y={1030} width={720} height={190} />
    {buttons.map(([name, icon, label, dot], i) => (
      <IconButton var={name} icon={`EquipmentIcon/${icon}.png`} label={label} dot={dot} x={36 + i * 112} y={1058} />
    ))}
  </View>
);
