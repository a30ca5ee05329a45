import {
  Box,
  Caption,
  centred,
  GoldText,
  Image,
  keys,
  LightNote,
  LightText,
  MainButton,
  motion,
  OtherButton,
  Page,
  Piece,
  RoundButton,
  Skeleton,
} from '../kit';
import { announcing, Console, PartName, Verdict } from './parts/bench';
import { LargeSlot, PartSlots } from './parts/slots';

const device = { x: 410, y: 510 };
const [arm, verdict] = [1, 2];

const success = motion('success', {
  [arm]: { rotation: keys(0, 0, 0.15, 22, 0.35, 4, 0.55, 22, 0.75, 4, 0.95, 18, 1.3, 0) },
  [verdict]: announcing,
});

/** The view writes the attributes below it. */
const Level = ({ name, caption, x }: { name: string; caption: string; x: number }) => (
  <Box>
    <LightNote text={caption} x={x + 30} y={36} width={120} align="right" fontSize={24} />
    <Caption var={name} x={x + 160} y={22} width={140} height={52} valign="middle" fontSize={42} stroke={0} />
    <Piece kind="line" x={x + 30} y={79} width={240} height={2} alpha={0.35} />
  </Box>
);

export default (
  <Page hud="role" backdrop="res/Image/Upkeep/workshop.jpg" animations={[success]}>
    <Skeleton var="worker" url="res/DragonBones/Upkeep/mechanic.sk" x={222} y={872} />
    <Image skin="res/Image/Upkeep/bench.png" y={200} width={720} height={1080} />
    <LargeSlot {...device} />
    <Image skin="Upkeep/sprayArm.png" compId={arm} x={552} y={286} width={130} height={190} pivotX={108} pivotY={22} />
    <Skeleton var="maintainSK" url="res/DragonBones/Upkeep/foam.sk" {...device} blendMode="lighter" />
    <PartName x={device.x} y={730} />
    <PartSlots />

    <Console tone="sky" x={16} y={772} width={688} height={208} />
    <Box var="NodeAttrs" x={-7} y={782}>
      <Level name="TxtPreMaintain" caption="当前等级" x={43} />
      <Image skin="EquipmentIcon/chevrons.png" x={367} y={100} width={84} height={49} {...centred} />
      <Level name="TxtNextMaintain" caption="下一等级" x={392} />
    </Box>
    <Box var="NodeMaxAttrs" x={10} y={782}>
      <Level name="TxtAllMaxMaintain" caption="保养等级" x={200} />
    </Box>
    <Box var="NodeNoEquip" y={772} visible={false}>
      <LightText text="工作台还空着" y={56} width={720} align="center" fontSize={32} bold />
      <LightNote text="先穿戴一件设备，再来给它做保养吧" y={116} width={720} align="center" fontSize={24} />
      <OtherButton var="BtnGetEquip" label="获取设备" x={225} y={254} width={270} height={84} />
    </Box>

    <Console tone="sky" var="NodeConsume" x={16} y={992} width={688} height={160}>
      <Box var="Item" x={104} y={14} />
      <OtherButton var="BtnMaintainAll" label="全部保养" x={310} y={42} width={176} height={76} />
      <LightNote var="TxtAllCost" x={300} y={122} width={196} align="center" fontSize={22} />
      <MainButton var="BtnMaintain" label="保养" x={496} y={42} width={176} height={76} />
    </Console>
    <Console tone="sky" var="MaxConsume" x={16} y={992} width={688} height={160}>
      <Image skin="Upkeep/emblem_1.png" x={110} y={28} width={104} height={104} />
      <GoldText text="已保养至最高等级" x={240} y={38} fontSize={34} />
      <LightNote text="光亮如新，连指纹都站不住" x={240} y={92} fontSize={24} />
    </Console>
    <RoundButton kind="help" var="ImgIntro" x={26} y={782} width={58} height={61} />
    <RoundButton var="BtnReturn" x={636} y={782} width={58} height={61} />
    <Box var="NodeFx" />
    <Verdict skin="Upkeep/maintained.png" compId={verdict} x={device.x - 20} y={680} />
  </Page>
);
