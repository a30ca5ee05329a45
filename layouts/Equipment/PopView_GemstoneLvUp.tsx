import {
  Box,
  Caption,
  centred,
  GainButton,
  Image,
  List,
  living,
  Mask,
  motion,
  Note,
  Paper,
  rim,
  Section,
  springFrom,
  swing,
  Text,
  View,
  Window,
} from '../kit';
import { Flare, flaring } from './parts/bench';

const [chevrons, flare, raised] = [1, 2, 3];
const onButton = { height: 78, valign: 'middle', fontSize: 32, strokeColor: rim('gold') } as const;

/** A chip on its pad, and what it is below. */
const Chip = ({ side, x, compId }: { side: 'Pre' | 'Next'; x: number; compId?: number }) => (
  <Box x={x}>
    <Box var={`Item${side}`} compId={compId} y={122} width={130} height={130} {...centred} />
    <Text var={`TxtName${side}`} x={-120} y={250} width={240} align="center" fontSize={28} bold />
    <Image var={`ImgAttr${side}`} x={-76} y={292} width={34} height={34} />
    <Text var={`TxtAttr${side}`} x={-36} y={296} width={150} bold />
  </Box>
);

export default (
  <View
    width={720}
    height={1280}
    animations={[
      living('living', swing(chevrons, 'x', 292, 308, 8)),
      motion('success', { [flare]: flaring(1.8), [raised]: springFrom(1.8, 0.5) }),
    ]}
  >
    <Mask var="Bg" />
    <Window title="芯片升级" close="BtnClose" y={230} width={640} height={780}>
      <Image skin="res/Image/Equipment/equip_under_loop.png" x={10} y={6} width={580} height={230} />
      <Image skin="EquipmentIcon/chevrons.png" compId={chevrons} x={300} y={121} width={96} height={56} {...centred} />
      <Chip side="Pre" x={150} compId={raised} />
      <Chip side="Next" x={450} />
      <Section textVar="TxtCanLvUp" x={10} y={356} width={580} />
      <Paper x={10} y={400} width={580} height={136}>
        <List var="ListOwnGemstone" x={14} y={16} width={552} height={104} repeatY={1} spaceX={8} hScrollBarSkin="">
          <Box width={104} height={104}>
            <Box var="Item" />
          </Box>
        </List>
        <Note
          var="noChips"
          text="背包里没有可用的芯片"
          width={580}
          height={136}
          align="center"
          valign="middle"
          fontSize={24}
        />
      </Paper>
      <GainButton var="BtnStageUp" x={135} y={560} width={330} height={84}>
        <Image var="ImgMoney" x={48} y={16} width={46} height={46} />
        <Caption var="TxtMoney" {...onButton} x={98} width={104} />
        <Caption var="TxtLvUp" text="升级" {...onButton} x={208} width={80} />
      </GainButton>
      <Flare compId={flare} x={150} y={121} />
    </Window>
  </View>
);
