import {
  Box,
  Caption,
  DarkCard,
  GoldText,
  Image,
  Label,
  LightNote,
  LightText,
  Mask,
  Piece,
  PillTabs,
  rim,
  View,
  Window,
} from '../kit';
import type { Children } from '../kit/jsx-runtime';

const Slot = (part: number) => (
  <Box name={`equipmentSlot${part}`} x={part <= 4 ? 14 : 506} y={28 + ((part - 1) % 4) * 136} width={120} height={120}>
    <Image name="img_bg" skin="EquipmentIcon/socket.png" x={8} y={8} width={104} height={104} />
    <Image
      name="defaultEquipment"
      skin={`EquipmentIcon/equip_icon_00${part}.png`}
      x={25}
      y={25}
      width={70}
      height={70}
    />
  </Box>
);

interface PlaqueProps {
  /** The text on its ribbon. */
  title: string;
  /** What the large number is, and its text. */
  score: [label: string, text: string];
  /** Two facts beside it. */
  children: Children;
}

/** Stands at the foot of each tab. */
const Plaque = ({ title, score: [label, text], children }: PlaqueProps) => (
  <DarkCard y={726} width={640} height={176}>
    <Piece kind="ribbon_rose" x={110} y={-38} width={420} height={76} />
    <Caption
      var={title}
      x={160}
      y={-32}
      width={320}
      height={52}
      align="center"
      valign="middle"
      fontSize={32}
      strokeColor={rim('rose')}
    />
    <LightNote text={label} x={16} y={56} width={280} align="center" fontSize={24} />
    <Label var={text} x={16} y={96} width={280} align="center" font="1_Yellow" fontSize={46} />
    {children}
  </DarkCard>
);

const Fact = ({ label, line, children }: { label: string; line: number; children: Children }) => (
  <Box x={310} y={50 + line * 58}>
    <Piece kind="row_dark" width={312} height={50} />
    <LightNote text={label} x={18} height={50} valign="middle" fontSize={24} />
    {children}
  </Box>
);
const value = { x: 84, width: 210, height: 50, align: 'right', valign: 'middle' } as const;

const role = (
  <Box var="box0">
    <Box var="img_fashion" x={174} y={164} />
    <Box var="box_defaultItem">{[1, 2, 3, 4, 5, 6, 7, 8].map(Slot)}</Box>
    <Plaque title="textName" score={['人气', 'textPower']}>
      <Fact label="等级" line={0}>
        <GoldText var="textLevel" {...value} />
      </Fact>
      <Fact label="公会" line={1}>
        <LightText var="textGuild" {...value} />
      </Fact>
    </Plaque>
  </Box>
);

const soulMate = (
  <Box var="box1" visible={false}>
    <Image skin="RoleInfo/roses.png" />
    <Box var="smSkContainer" x={320} y={642} />
    <Plaque title="textSmName2" score={['总魅力', 'textSmCharm']}>
      <Fact label="好感等级" line={0}>
        <GoldText var="textSmLevel" {...value} x={144} width={150} />
      </Fact>
      <Fact label="属于" line={1}>
        <LightText var="textSmName" {...value} />
      </Fact>
    </Plaque>
    <Piece kind="pill_night" x={196} y={636} width={248} height={50} />
    <Box var="smStar" x={210} y={638}>
      {[0, 1, 2, 3, 4].map(i => (
        <Image skin="Common/card_star2.png" x={i * 44} width={44} height={44} />
      ))}
    </Box>
  </Box>
);

const car = (
  <Box var="box2" visible={false}>
    <Image var="carImg" x={35} y={288} width={570} height={304} />
    <Plaque title="carName" score={['豪车魅力', 'carPower']}>
      <Fact label="等级" line={0}>
        <GoldText var="carLevel" {...value} />
      </Fact>
      <Fact label="车主" line={1}>
        <LightText var="carOwner" {...value} />
      </Fact>
    </Plaque>
  </Box>
);

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.75} />
    <Window title="玩家详情" close="btn_close" dark y={90} height={1090}>
      <PillTabs var="tabBar" labels="角色,知己,豪车" x={20} y={6} selectedIndex={0} />
      <Box y={70}>
        <Image var="bgImg" skin="RoleInfo/player_01.png" width={640} height={700} />
        {role}
        {soulMate}
        {car}
      </Box>
    </Window>
  </View>
);
