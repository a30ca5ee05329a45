/** What the two software pages share. */
import { Box, type BoxProps, centred, DarkCard, Image, LightNote, LightText, MainButton, Piece } from '../../kit';
import type { Children } from '../../kit/jsx-runtime';
import { EmptyBench, gold, Pane, risen, scaled } from './crafts';

export const [wornX, targetX, middleX] = [142, 418, 280];
export const [targetId, arrowId] = [1, 2];

const Slot = ({ slot }: { slot: number }) => (
  <DarkCard var={`stageEquip${slot}`} x={slot === 1 ? 20 : 368} y={666} width={332} height={144}>
    <Image skin="Crafts/hollow.png" x={24} y={19} />
    <Image skin={`EquipmentIcon/equip_icon_00${slot + 6}.png`} x={76} y={72} width={72} height={72} {...centred} />
    <Box name="EquipItem" x={76} y={72} />
    <LightText name="TxtName" x={156} y={30} fontSize={30} bold />
    <LightText name="TxtWear" x={156} y={80} />
    <Piece kind="frame_select" name="selectRect" x={-6} y={-6} width={344} height={156} visible={false} />
  </DarkCard>
);

export const slots = [1, 2].map(slot => <Slot slot={slot} />);

const sheet = { x: 20, y: 824, width: 680, height: 176 };
const lowerSheet = { ...sheet, y: 1010, height: 150 };
const lines = { y: 78, fontSize: 26, leading: 14 };

/** Names and values of attributes around x; `side` ends the names of the nodes. */
const columns = (x: number, side = '') => [
  <LightNote name={`txtName${side}`} x={x - 96} {...lines} />,
  <LightText
    name={`txtVal${side}`}
    x={x - 24}
    width={120}
    align="right"
    {...lines}
    bold
    color={side === 'Next' ? risen : '#ffffff'}
  />,
];

export const heading = (x: number) =>
  ({ x: x - 130, y: 20, width: 260, align: 'center', fontSize: 30, color: gold, bold: true }) as const;

interface PanelProps extends BoxProps {
  /** The height at which the pieces show. */
  level: number;
  /** What stands above the attributes. */
  ranks: Children;
  /** What a piece at this x stands on. */
  stand?: (x: number) => Children;
}

/** The worn piece and what it becomes; its children are the costs. */
export const RaisePanel = ({ level, ranks, stand, label, children }: PanelProps & { label: string }) => (
  <Box var="StageUpUI" mouseThrough>
    {[wornX, targetX].map(x => [
      stand?.(x),
      <Image skin="Crafts/hollow.png" x={x} y={level} width={136} height={136} {...centred} />,
    ])}
    <Box name="EquipWear" x={wornX} y={level} {...scaled(1.5)} />
    <Image compId={arrowId} skin="EquipmentIcon/chevrons.png" x={middleX - 6} y={level} {...centred} />
    <Box name="EquipTarget" compId={targetId} x={targetX} y={level} {...scaled(1.7)} />
    <Pane name="NodeAttrs" {...sheet}>
      {ranks}
      {columns(160, 'Pre')}
      <Image skin="EquipmentIcon/chevrons.png" x={340} y={104} {...centred} {...scaled(0.7)} />
      {columns(520, 'Next')}
    </Pane>
    <Pane name="NodeConsume" {...lowerSheet}>
      <LightNote text="消耗" x={30} y={50} fontSize={26} />
      {children}
      <MainButton name="BtnOK" label={label} x={396} y={26} width={256} height={82} />
      <LightNote
        name="boundNote"
        text="材料已绑定，软件也会绑定"
        x={384}
        y={113}
        width={280}
        align="center"
        fontSize={22}
      />
    </Pane>
    <EmptyBench
      name="TxtNoEquip"
      y={824}
      height={336}
      text="还没有穿戴软件"
      hint="先在「设备」页穿戴变声软件或智能软件"
    />
  </Box>
);

/** A piece that can't rise; its children say why. */
export const MaxPanel = ({ level, ranks, stand, children }: PanelProps) => (
  <Box var="StageMaxUI" mouseThrough visible={false}>
    {stand?.(middleX)}
    <Piece kind="rays" x={middleX} y={level} width={300} height={300} {...centred} alpha={0.7} />
    <Box name="EquipTarget" x={middleX} y={level} {...scaled(1.8)} />
    <Pane name="NodeAttrs" {...sheet}>
      {ranks}
      {columns(340)}
    </Pane>
    <Pane {...lowerSheet} />
    {children}
  </Box>
);
