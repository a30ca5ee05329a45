/*
 * Lays out the item compounding page: a machine with a chamber for the material and one for the
 * result, two buttons with their costs, and a list of materials to pick from. The idle animation
 * moves the gears and the flow picture, and load brings in the two chambers. Both find their nodes
 * by compId.
 */
import {
  Box,
  GainButton,
  Image,
  LightNote,
  LightText,
  List,
  living,
  MainButton,
  motion,
  Page,
  Price,
  RedDot,
  RichText,
  Skeleton,
  springFrom,
  swing,
} from '../kit';

/**
 * The gears use 1 and 2 and the flow picture 3, so these continue from there. They key the load
 * motion and are the compId of the two chamber boxes.
 */
const [materialId, targetId] = [4, 5];
/**
 * The centres are about 67 apart while the radii add up to 42 + 28 = 70, so the gears overlap
 * slightly and seem to mesh.
 */
const gears = [
  { compId: 1, x: 342, y: 500, width: 84, height: 84 },
  { compId: 2, x: 396, y: 540, width: 56, height: 56 },
];
/**
 * The gears turn in opposite directions, by 240 and 360 degrees. That is the inverse of their
 * sizes, 84 to 56, so both rims cover the same distance; resize a gear and its angle must follow.
 */
const idle = living(
  'living',
  swing(1, 'rotation', 0, 240),
  swing(2, 'rotation', 20, -340),
  swing(3, 'alpha', 0.3, 1, 6),
);
/** What is picked springs into the machine, and then what it would become. */
const load = motion('load', { [materialId]: springFrom(0.4, 0.3), [targetId]: springFrom(0.4, 0.45) });

/**
 * The anchor makes x and y the centre, so a chamber springs from its middle. The centres 156 and
 * 564 lie evenly about the page's 360.
 */
const chamber = { y: 416, width: 130, height: 130, anchorX: 0.5, anchorY: 0.5 };
/**
 * Relative to a 130 wide chamber: -35 + 100 = 65 centres the name below it. Being a child, the
 * name moves with the chamber, while textMaterialNum is a sibling and stays still.
 */
const name = { x: -35, y: 184, width: 200, align: 'center', bold: true } as const;
const cost = { y: 688, width: 150, color: '#ffffff', fontSize: 26 };
const action = { y: 732, width: 260, height: 80 };

/**
 * noTargetBox covers both chambers: its picture at 499, 351 is the target chamber's top left
 * corner, 564 - 65 and 416 - 65, and its hint is centred on 156. Neither it nor the empty notice
 * over the list starts hidden, so the view must hide them once there is something to show.
 */
export default (
  <Page title="道具合成" back="btnClose" backdrop="res/Image/ItemCompound/workshop.jpg" animations={[idle, load]}>
    <Skeleton url="res/DragonBones/ItemCompound/tinker.sk" x={360} y={626} />
    <Image skin="res/Image/ItemCompound/machine.png" y={230} width={720} height={1050} />
    {gears.map(gear => (
      <Image skin="ItemCompound/gear.png" anchorX={0.5} anchorY={0.5} {...gear} />
    ))}
    <Image compId={3} skin="ItemCompound/flow.png" x={300} y={404} width={120} height={36} />
    <Box var="materialBox" compId={materialId} x={156} {...chamber}>
      <LightText var="textMaterialName" {...name} />
    </Box>
    <RichText var="textMaterialNum" x={66} y={486} width={150} align="right" bold />
    <Box var="targetBox" compId={targetId} x={564} {...chamber}>
      <LightText var="textTargetName" {...name} />
    </Box>
    <Box var="noTargetBox">
      <Image skin="ItemCompound/unknown.png" x={499} y={351} width={130} height={130} />
      <LightNote text={'请在下方\n选择材料'} x={86} y={386} width={140} align="center" fontSize={24} />
    </Box>
    <Price textVar="textCompoundOneCost" x={140} {...cost} />
    <Price textVar="textCompoundAllCost" x={470} {...cost} />
    <MainButton var="btnCompoundOne" label="合成一次" x={66} {...action} />
    <GainButton var="btnCompoundAll" label="全部合成" x={394} {...action} />
    <Box x={20} y={834} width={680} height={426}>
      <List var="materialList" x={20} y={14} width={640} height={398} repeatX={4} vScrollBarSkin="">
        <Box width={160} height={166}>
          <LightText name="textName" y={130} width={160} align="center" fontSize={20} bold />
          <RedDot name="imgRedPoint" x={116} y={2} />
        </Box>
      </List>
      <LightNote
        var="empty"
        text={'背包里还没有可合成的材料\n徽章和芯片都能以少换精'}
        y={170}
        width={680}
        align="center"
        fontSize={24}
        leading={12}
      />
    </Box>
  </Page>
);
