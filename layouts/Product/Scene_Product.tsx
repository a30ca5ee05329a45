/*
 * Draws a yard with offices, factories and three depots, placed from shared tables of lots and
 * frames. Those positions are measured from the middle of a lot, while the children of a box are
 * measured from its corner, so small helpers convert between the two. Ground pieces go into
 * box_map, beneath the buildings in box_content, where zOrder follows the lot's y so that a
 * building lower on the screen covers one behind it. The countdown, the hidden menu and the back
 * button lie over both.
 */
import { door, type Frame, frames, type Office, officeFrame, offices } from '../../art/pictures/Products/sizes';
import { factoryLots, lots, type Spot, spot } from '../../src/Modules/Products/yardPlan';
import { Box, Caption, Image, Piece, RedDot, RoundButton, SmallButton, View } from '../kit';
import { BuildingCountdown } from '../kit/buildings';
import type { Children } from '../kit/jsx-runtime';
import { BuildingTitle, moved, SlidingDoor } from '../kit/yard';

const picture = (name: string) => `res/Image/Product/${name}.png`;
/**
 * Turns a frame measured from a lot's middle into a place in the yard: a frame at x 10 on a lot at
 * x 300 lands at 310.
 */
const inLot = (frame: Frame, lot: Spot) => moved(frame, lot.x, lot.y);

/** What takes a building's taps, from the middle of its lot. */
const factorySite = { x: 10, y: -140, width: 240, height: 200 };
/**
 * Mirrors the factory's site across the middle of the lot: that one spans x 10 to 250, this one
 * -250 to -10. Both reach from y -140 to 60.
 */
const depotSite = { ...factorySite, x: -250 };
/**
 * Takes off the site's offset for a child of a factory box. The lot's middle, (0, 0), becomes
 * (-10, 140), just outside the box on the left.
 */
const inFactory = <T extends Spot>(what: T) => moved(what, -factorySite.x, -factorySite.y);
/**
 * The same for a depot box, where the lot's middle becomes (250, 140). Mixing up the two helpers
 * would shift a child sideways by 260.
 */
const inDepot = <T extends Spot>(what: T) => moved(what, -depotSite.x, -depotSite.y);
/**
 * For children of a factory's ground image, which are measured from that image's corner.
 */
const onGround = (what: Spot) => moved(what, -frames.factoryGround.x, -frames.factoryGround.y);
const middle = { x: 0, y: 0 };

/**
 * Maps an office's key in the tables to the name of its node. The two can differ in more than
 * case, as analysisDepart and AnalyseDepart do. The order here is also the order of drawing. The
 * offices drawn as plain pictures, finincePart and cardEntrance, are left out, so they get no
 * title or scaffold.
 */
const departments: Partial<Record<Office, string>> = {
  designDepart: 'DesignDepart',
  salesDepart: 'SalesDepart',
  analysisDepart: 'AnalyseDepart',
  humanResource: 'HumanResource',
  company: 'Company',
};

function Department({ office, name }: { office: Office; name: string }) {
  const frame = officeFrame(office);
  // Fits the scaffold to the office: a half of 27 keeps its natural size and 54 would double it.
  const scale = offices[office].half / 27;
  // The box stands at the frame's corner, so (-frame.x, -frame.y) inside it is the middle of the
  // lot again. The scaffold's pivot lands on that point, and the title is set from it, 52 to the
  // left or 68 for salesDepart.
  return (
    <Box name={name} {...inLot(frame, offices[office])}>
      <Image skin={picture(office)} />
      <Image
        name="scaffold"
        skin="Product/scaffold.png"
        x={-frame.x}
        y={-frame.y}
        pivotX={64}
        pivotY={96}
        scaleX={scale}
        scaleY={scale}
        visible={false}
      />
      <BuildingTitle name="title" x={-frame.x - (office === 'salesDepart' ? 68 : 52)} y={-frame.y - 20}>
        <RedDot name="img_warning" x={-12} y={-16} />
      </BuildingTitle>
    </Box>
  );
}

/**
 * The box keeps one fixed size for taps, whatever the frame of the building in it. The lock layer
 * comes last, so once shown it covers the building and its animation nodes.
 */
const Factory = ({ lot, n }: { lot: Spot; n: number }) => (
  <Box name={`factory${n}`} {...inLot(factorySite, lot)} zOrder={lot.y}>
    <Image name="building" skin={picture(`factory_1_${n}`)} {...inFactory(frames.factory)} />
    <Box name="aniNode" {...inFactory(middle)} />
    <Box name="rightNode1" {...inFactory(spot(85, 39))} />
    <Box name="boxLock" visible={false}>
      <Image skin={picture('plot')} {...inFactory(frames.plot)} />
      <Piece kind="glow" x={60} y={6} width={120} height={120} />
      <Piece kind="lock" x={96} y={36} />
      <Piece kind="pill_night" x={20} y={98} width={200} height={42} />
      <Caption name="tip" x={20} y={98} width={200} height={42} align="center" valign="middle" />
    </Box>
  </Box>
);

/**
 * The name must be a key of lots, because it gives the node's name, its place and its zOrder at
 * once.
 */
const Depot = ({ name, skin, children }: { name: keyof typeof lots; skin: string; children: Children }) => (
  <Box name={name} {...inLot(depotSite, lots[name])} zOrder={lots[name].y}>
    <Image skin={picture(skin)} {...inDepot(frames.depot)} />
    {children}
  </Box>
);

const Plate = ({ text }: { text: string }) => (
  <Box y={158}>
    <Piece kind="name_plate" width={80} height={32} alpha={0.88} />
    <Caption text={text} width={80} height={32} fontSize={22} stroke={0} align="center" valign="middle" />
  </Box>
);

/** From the door to the forklift and back. A porter is placed by the top of its frame. */
const porterPath = [
  [-16, 86],
  [26, 86],
  [26, 52],
  [6, 52],
  [6, 86],
  [-16, 86],
].map(([u, v]) => inDepot(spot(u, v, 51)));

/**
 * A factory appears twice under one name: its ground in box_map, with operator and leftNode1, and
 * its building in box_content, with the rest. A lookup by name must therefore start from the right
 * parent. The porter's points become path1 to path6, and the last repeats the first, which closes
 * the loop. The menu's buttons stand at x 110 and 220, each 100 wide, so 10 apart.
 */
export default (
  <View width={720} height={1280}>
    <Image var="ground" skin="res/Image/Product/yard.jpg" width={720} height={1280} />
    {(['finincePart', 'cardEntrance'] as const).map(office => (
      <Image skin={picture(office)} {...inLot(officeFrame(office), offices[office])} />
    ))}
    <Box var="box_offices">
      {Object.entries(departments).map(([office, name]) => (
        <Department office={office as Office} name={name} />
      ))}
    </Box>
    <Box var="box_map">
      <Image skin={picture('purchasePart_di')} {...inLot(frames.depotGround, lots.purchase)} />
      <Image skin={picture('storePart_di')} {...inLot(frames.depotGround, lots.store)} />
      <Image skin={picture('station')} {...inLot(frames.depotGround, lots.order)} />
      {factoryLots.map((lot, i) => (
        <Image name={`factory${i + 1}`} skin={picture('factory_station')} {...inLot(frames.factoryGround, lot)}>
          <Box name="operator" {...moved(onGround(spot(-30, -22)), -36, -52)} />
          <Box name="leftNode1" {...onGround(spot(-33, 37))} />
        </Image>
      ))}
    </Box>
    <Box var="box_content">
      {factoryLots.map((lot, i) => (
        <Factory lot={lot} n={i + 1} />
      ))}
      <Depot name="purchase" skin="purchasePart_lv1">
        {porterPath.map((node, i) => (
          <Box name={`path${i + 1}`} {...node} />
        ))}
        <Plate text="采购站" />
      </Depot>
      <Depot name="store" skin="storePart_lv1">
        <SlidingDoor at={door.store} {...inDepot(middle)} scaleX={-1} />
        <Plate text="仓库" />
      </Depot>
      <Depot name="order" skin="orderEntrance">
        <Box name="billBoard" {...inDepot(spot(-112, 100, 149))} skewY={-31} />
        <Box name="loadAniNode" {...moved(inDepot(spot(42, 30, 96)), -20, 0)} scaleX={1.6} scaleY={1.6} />
        <Box name="title2" x={14} y={168} />
        <Box name="pop" x={150} y={-30} />
      </Depot>
    </Box>
    <BuildingCountdown var="countdown" />
    <Box var="menuBox" overlaps width={360} height={190} anchorX={0.5} anchorY={0.5} visible={false}>
      {[1, 2].map(n => (
        <SmallButton name={`btn${n}`} tone="grape" x={n * 110} width={100}>
          <Image name="icon" x={8} y={-78} width={84} height={84} solid />
          <RedDot name="warning" x={68} y={-78} />
        </SmallButton>
      ))}
    </Box>
    <RoundButton var="btnBack" kind="back" x={20} y={1194} />
  </View>
);
