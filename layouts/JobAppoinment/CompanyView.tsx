/*
 * Lays out the company tower: its name at the top, three floors for the departments, and a button
 * to the school. Floor builds each department from its type, and NextLevel adds the panel with the
 * next level's bonuses and cost. Nodes inside a floor repeat the same names, so the view has to
 * start from Department1, Department2 or Department3 and search within it.
 */
import { desks, floorSize, floorTops, planSize } from '../../art/pictures/JobAppointment/tower';
import {
  Box,
  Caption,
  GoldText,
  Image,
  LightText,
  living,
  Page,
  RedDot,
  Skeleton,
  SmallButton,
  type SpriteProps,
  swing,
} from '../kit';
import { Cutout } from '../kit/staff';

const line = { height: 30, valign: 'middle' } as const;
/**
 * Includes line, so a change to the height or valign there also reaches the cost figures.
 */
const count = { y: 176, width: 56, fontSize: 20, bold: true, ...line } as const;

/**
 * The colour is taken out of the props because it belongs to the value text alone; the rest, such
 * as name and position, goes to the box. Name and value fill the width: 108 + 92 = 200.
 */
const Bonus = ({ color, ...box }: SpriteProps & { color: string }) => (
  <Box width={200} height={30} {...box}>
    <LightText name="TxtName" width={104} fontSize={22} {...line} />
    <GoldText name="TxtVal" x={108} width={92} color={color} {...line} />
  </Box>
);

/**
 * Builds one cost slot around the centre line middle. The item starts at middle - 42, half its
 * width of 84, and the two texts meet at middle - 2, so the right-aligned left part and the right
 * part read as one figure. For middle 68 the item spans 26 to 110 and the texts meet at 66. The
 * ending goes onto all three names, which keeps the slots apart.
 */
const price = (ending: string, middle: number) => [
  <Box name={`NodeItem${ending}`} x={middle - 42} y={94} width={84} height={84} />,
  <LightText name={`itemTxt_left${ending}`} x={middle - 58} align="right" {...count} />,
  <LightText name={`itemTxt_right${ending}`} x={middle - 2} {...count} />,
];

/**
 * The left cost slot carries the ending 1 and the right one has none, so NodeItem1 stands before
 * NodeItem. The bonus lines go the other way, with the plain name first.
 */
const NextLevel = ({ type }: { type: number }) => (
  <Box name="nextLevelBox" x={416} y={6} {...planSize}>
    <Image skin={`JobAppoint/plan_${type}.png`} {...planSize} />
    <Caption text="下一级" y={1} width={planSize.width} height={36} align="center" valign="middle" fontSize={22} />
    <Bonus name="LevelUpAttrItem" x={36} y={38} color="#8bf0c9" />
    <Bonus name="LevelUpAttrItem1" x={36} y={65} color="#8bf0c9" />
    {price('1', 68)}
    {price('', 182)}
    <SmallButton name="BtnLvUp" tone="gold" label="升级" x={40} y={206} width={170} />
    <RedDot name="imgLevelUpRedPoint" x={190} y={202} />
  </Box>
);

/**
 * The type counts from 1, hence floorTops[type - 1]. toReversed copies the shared seats instead of
 * reordering them; the last seat is drawn first, so the first seat ends up in front and is the
 * last child of staff. The counter follows and hides what is behind it. noBonus fills the same
 * area as the two AttrItem lines, y 214 to 274, so the view must show one or the other. shine and
 * words lie on top with alpha 0 and ignore the mouse, so the buttons below still get their clicks.
 */
const Floor = ({ type }: { type: number }) => (
  <Box var={`Department${type}`} x={24} y={floorTops[type - 1]} {...floorSize}>
    <Image name="Bg" skin={`res/Image/JobAppoinment/office_${type}.jpg`} {...floorSize} />
    <Cutout name="seats" width={desks.width} height={desks.top + 10}>
      <Box name="staff">
        {desks.seats.toReversed().map(x => (
          <Skeleton x={x} y={372} scaleX={1.25} scaleY={1.25} />
        ))}
      </Box>
    </Cutout>
    <Image skin={`res/Image/JobAppoinment/counter_${type}.png`} y={140} width={desks.width} height={140} />
    <Image skin={`JobAppoint/sign_${type}.png`} y={2} width={200} height={48} />
    <Caption
      name="TxtDepartName"
      x={14}
      y={2}
      width={92}
      height={46}
      valign="middle"
      fontSize={28}
      strokeColor="#35188f"
    />
    <GoldText name="TxtLv" x={112} y={2} width={68} height={46} align="center" valign="middle" />
    <Bonus name="AttrItem" x={18} y={214} color="#ffe184" />
    <Bonus name="AttrItem1" x={18} y={244} color="#ffe184" />
    <LightText
      name="noBonus"
      text={'升级部门后，\n主角获得加成'}
      x={18}
      y={214}
      width={210}
      height={60}
      fontSize={22}
      leading={6}
      valign="middle"
    />
    <SmallButton name="BtnDepart" label="任职" x={236} y={216} width={150} height={58}>
      <RedDot name="imgAppointRedPoint" x={128} y={-4} />
    </SmallButton>
    <Image name="maxImg" skin="JobAppoint/topLevel.png" x={430} y={40} visible={false} />
    <NextLevel type={type} />
    <Image
      name="shine"
      skin="res/Image/JobAppoinment/shine.png"
      {...floorSize}
      alpha={0}
      blendMode="lighter"
      mouseEnabled={false}
    />
    <Image
      name="words"
      skin="res/Image/JobAppoinment/levelWords.png"
      x={541}
      y={140}
      anchorX={0.5}
      anchorY={0.5}
      alpha={0}
      mouseEnabled={false}
    />
  </Box>
);

/**
 * The swing targets id 1, the compId of TxtCompany, and dims the name slightly, between alpha 1
 * and 0.88.
 */
export default (
  <Page
    hud="role"
    backdrop="res/Image/JobAppoinment/tower.jpg"
    backdropVar="Bg"
    animations={[living('living', swing(1, 'alpha', 1, 0.88, 5))]}
  >
    <Caption
      var="TxtCompany"
      compId={1}
      text="星光大厦"
      x={204}
      y={200}
      width={312}
      height={52}
      align="center"
      valign="middle"
      fontSize={40}
      color="#fffbe6"
      stroke={6}
      strokeColor="#d42f78"
    />
    <Floor type={1} />
    <Floor type={2} />
    <Floor type={3} />
    <Image var="jwBtn" skin="JobAppoint/school.png" x={572} y={152} width={130} height={130}>
      <RedDot var="redPointImg" x={98} y={30} />
    </Image>
  </Page>
);
