/** The chest of the treasure hunt, and the page that its three vaults share. */
import { colour } from '../../art/palette';
import { GainButton, RoundButton, SmallButton } from './buttons';
import { Box, type BoxProps, centred, Image, List, RichText, Skeleton, TreasureHuntItem, View } from './engine';
import { Paper } from './frames';
import { Money } from './goods';
import { keys, living, motion, swing, turning } from './motion';
import { Piece } from './pieces';
import { NotOpen, RedDot } from './signs';
import { Caption, GoldText, LightText, Note, rim, Text } from './texts';

/**
 * These numbers tie the tracks in `chestMotions` to the nodes in `Chest` that carry the same
 * `compId`. Both must use the same constant, and no other node in a layout that holds a `Chest`
 * should take 1 to 8. The root of that layout has to be given `chestMotions`, as `Vault` does,
 * because `Chest` itself only supplies the nodes.
 */
const [whole, lid, lining, hoard, light, rays, earlySparks, lateSparks] = [1, 2, 3, 4, 5, 6, 7, 8];
/**
 * Puts the origin at the middle of the lower edge, so `x` and `y` name the foot of a picture. The
 * `scaleY` tracks rely on this: the lid folds down onto its lower edge at -162, and the lining and
 * hoard grow upwards from theirs instead of from their tops.
 */
const standing = { anchorX: 0.5, anchorY: 1 };
/**
 * Callers put the number of the hunt into the name, so `lid_2` becomes
 * `res/Image/HuntTreasure/lid_2.png`; each hunt needs its own lining, hoard, body and lid.
 */
const picture = (name: string) => `res/Image/HuntTreasure/${name}.png`;

/** It rattles, its lid flies back, and light comes out. */
export const chestMotions = [
  motion('opening', {
    [whole]: {
      rotation: keys(0, 0, 0.07, -4, 0.17, 4, 0.27, -3, 0.33, 0),
      scaleY: keys(0, 1, 0.33, 0.9, 0.5, 1.07, 0.7, 1),
    },
    [lid]: { scaleY: keys(0, 1, 0.33, 1, 0.43, 0) },
    [lining]: { scaleY: keys(0, 0, 0.4, 0, 0.57, 1.12, 0.7, 1) },
    [hoard]: { scaleY: keys(0, 0, 0.4, 0, 0.63, 1.15, 0.8, 1) },
    [light]: {
      alpha: keys(0, 0, 0.37, 0, 0.5, 1),
      scaleX: keys(0, 0.3, 0.37, 0.3, 0.6, 1.5, 1, 1),
      scaleY: keys(0, 0.3, 0.37, 0.3, 0.6, 1.5, 1, 1),
    },
  }),
  turning(rays, 24),
  living('glitter', swing(earlySparks, 'alpha', 0, 1, 6), swing(lateSparks, 'alpha', 1, 0, 6)),
];

/** Stands on its place. `View/chest.ts` opens it. */
export const Chest = ({ hunt, ...box }: BoxProps & { hunt: number }) => (
  <Box var="chest" mouseEnabled={false} {...box}>
    <Box compId={light} y={-170} alpha={0}>
      <Piece compId={rays} kind="rays" y={-110} width={520} height={520} {...centred} />
      <Image skin={picture('shaft')} {...standing} />
      <Image compId={earlySparks} skin={picture('sparks_1')} y={-30} {...standing} />
      <Image compId={lateSparks} skin={picture('sparks_2')} y={-30} {...standing} />
    </Box>
    <Box compId={whole}>
      <Image
        var="lining"
        compId={lining}
        skin={picture(`lining_${hunt}`)}
        y={-160}
        width={340}
        height={170}
        scaleY={0}
        {...standing}
      />
      <Image
        var="hoard"
        compId={hoard}
        skin={picture(`hoard_${hunt}`)}
        y={-152}
        width={300}
        height={170}
        scaleY={0}
        {...standing}
      />
      <Image var="body" skin={picture(`body_${hunt}`)} y={8} width={340} height={180} {...standing} />
      <Image var="lid" compId={lid} skin={picture(`lid_${hunt}`)} y={-162} width={340} height={120} {...standing} />
    </Box>
  </Box>
);

/** The middles of the prizes on the left of the arch, from its top downwards. */
const arch = [
  [290, 226],
  [150, 246],
  [76, 382],
  [76, 516],
  [76, 650],
];
/**
 * Mirrors each place about the middle of the 720 wide stage: [150, 246] yields x 150 and then x
 * 570. The five pairs make ten places, left before right and top to bottom, and the boxes in
 * `NodeItems` follow that order, so reordering `arch` also changes which child index sits where.
 */
const prizePlaces = arch.flatMap(([x, y]) => [
  { x, y },
  { x: 720 - x, y },
]);

/**
 * `as const` keeps the two values as literal types; without it they would widen to `string`.
 */
const line = { align: 'center', valign: 'middle' } as const;
/**
 * Spread first, so that attributes written after it win: `TxtItemName` raises the font to 24, and
 * `TxtNoMinAward` moves `x` to 53, which centres 220 on the 326 wide plaque. The default 96 leaves
 * room for the award cell on the left.
 */
const onPlaque = { x: 96, width: 220, height: 30, fontSize: 22, bold: true, color: '#864413', ...line };
/**
 * Shared by both plaques, which differ only in `x`: they span 24 to 350 and 370 to 696, with 24
 * free at either side of the stage.
 */
const plaque = { y: 724, width: 326, height: 106 };
/**
 * Texts start at 96, which leaves 76 from here; at a scale of 0.57 that holds content about 133
 * wide.
 */
const awardCell = { x: 20, y: 16, scaleX: 0.57, scaleY: 0.57 };

/**
 * One of the three buttons in `NodeHuntBtns`, at x 16, 246 and 476, the last ending 16 short of
 * the right edge. The child names repeat in each and the box has none of its own, so only its
 * position among its siblings tells one from another. `ImgRedPoint` exists in the first alone;
 * code that looks it up in the others must cope with finding nothing.
 */
const HuntButton = ({ index }: { index: number }) => {
  // Index 0 is falsy and gets rose; 1 and 2 get gold. The same tone goes to the button and to the
  // rim of its texts, so they stay matched.
  const tone = index ? 'gold' : 'rose';
  // The captions are siblings laid over `Btn`, not its children, so they ignore the mouse to leave
  // taps to it. `x` and `width` repeat those of the button to centre the texts on it. This is
  // spread last, so a `y`, `height` or `fontSize` added here would override what each caption
  // sets.
  const onButton = { x: 8, width: 212, strokeColor: rim(tone), mouseEnabled: false, ...line };
  return (
    <Box x={16 + 230 * index} width={228} height={114}>
      <GainButton name="Btn" tone={tone} x={8} width={212} height={76} />
      <Caption name="TxtTip1" y={6} height={26} fontSize={20} {...onButton} />
      <Caption name="TxtTip2" y={31} height={32} fontSize={26} {...onButton} />
      <Piece kind="money" x={46} y={80} width={136} height={34} />
      <Image name="ImgMoney" skin="Common/token_diamond.png" x={56} y={80} width={34} height={34} />
      <LightText name="TxtMoney" x={90} y={80} width={80} height={34} bold {...line} />
      {index === 0 && <RedDot name="ImgRedPoint" x={196} y={-6} />}
    </Box>
  );
};

/**
 * The names `Bg` and `Txt` repeat in both tabs, so look them up within the tab, not from the root.
 * The label ignores the mouse and leaves taps to the tab.
 */
const RecordTab = ({ name, text, y }: { name: string; text: string; y: number }) => (
  <Box name={name} y={y} width={108} height={72}>
    <Image name="Bg" skin="Common/tab_new_001_01.png" sizeGrid="22,22,22,22" width={108} height={72} />
    <Text name="Txt" text={text} width={108} height={72} fontSize={22} bold mouseEnabled={false} {...line} />
  </Box>
);

/**
 * `hunt` picks only the artwork: the background, the chest and the keeper; places and names are
 * the same for all three. Order matters among the siblings: `ClickMask` follows `NodeHuntBtns` and
 * spans y 840 to 962, over the buttons at 846 to 960, so once visible it takes their taps. Its
 * `NotOpen` sign sits at -264 within it, which is 576 on the stage, up by the chest.
 */
export const Vault = ({ hunt }: { hunt: number }) => (
  <View width={720} height={1280} animations={chestMotions}>
    <Image skin={`res/Image/HuntTreasure/vault_${hunt}.jpg`} width={720} height={1280} />
    <Chest hunt={hunt} x={334} y={682} scaleX={0.88} scaleY={0.88} />
    <Skeleton url={`res/DragonBones/HuntTreasure/keeper_${hunt}.sk`} x={520} y={696} scaleX={0.5} scaleY={0.5} />
    <Box var="NodeItems">
      {prizePlaces.map(place => (
        <Box {...place} width={130} height={130} scaleX={0.76} scaleY={0.76} {...centred}>
          <TreasureHuntItem x={-20} y={-20} />
        </Box>
      ))}
    </Box>
    <Money money="dust" textVar="TxtIntegration" x={16} y={99} />
    <SmallButton var="BtnIntegration" tone="sky" label="积分商店" x={500} y={94} width={140} />
    <Box var="BtnIntro" x={648} y={90}>
      <RoundButton name="ClickArea" kind="help" />
    </Box>

    <Box var="NodeMinAward" x={24} {...plaque}>
      <Image skin="HuntTreasure/plaque.png" />
      <Box name="Item" {...awardCell} />
      <RichText name="Txt" {...onPlaque} y={20} />
      <Box name="Slider" x={102} y={60}>
        <Piece kind="bar_back" x={-2} y={-2} width={210} height={21} />
        <Piece kind="bar_rose" name="ProgressFront" width={206} height={17} />
      </Box>
      <Text var="TxtNoMinAward" text="保底奖励已全部送出" {...onPlaque} x={53} y={38} visible={false} />
    </Box>
    <Box var="NodeLimitAward" x={370} {...plaque}>
      <Image name="ImgBg" skin="HuntTreasure/plaque.png" />
      <Box name="Item" {...awardCell} />
      <RichText name="Txt" {...onPlaque} y={20} mouseEnabled={false} />
      <Text name="TxtItemName" {...onPlaque} y={54} fontSize={24} mouseEnabled={false} />
    </Box>

    <Box var="NodeHuntBtns" y={846} overlaps>
      {[0, 1, 2].map(index => (
        <HuntButton index={index} />
      ))}
    </Box>
    <Box var="ClickMask" y={840} width={720} height={122} solid visible={false}>
      <NotOpen y={-264} />
    </Box>
    <Box var="ItemKey" x={70} y={966}>
      <LightText
        name="TxtWord"
        width={470}
        height={38}
        fontSize={22}
        color={colour.lilac}
        valign="middle"
        align="right"
      />
      <Image name="ImgItem" x={480} width={38} height={38} />
      <GoldText name="TxtWordCount" x={522} width={90} height={38} valign="middle" />
    </Box>

    <Box var="NodeRecordType" x={10} y={1010}>
      <RecordTab name="Person" text="全服记录" y={0} />
      <RecordTab name="Server" text="我的记录" y={76} />
    </Box>
    <Paper kind="card" x={122} y={1008} width={590} height={154}>
      <List var="ListAwardRecord" x={12} y={12} width={566} height={124} repeatX={1} vScrollBarSkin="">
        <Box width={566} height={31}>
          <RichText var="TxtInfo" y={4} width={566} align="center" fontSize={18} />
        </Box>
      </List>
      <Note var="TxtNoRecord" text="还没有寻宝记录" width={590} height={148} fontSize={24} {...line} />
    </Paper>
  </View>
);
