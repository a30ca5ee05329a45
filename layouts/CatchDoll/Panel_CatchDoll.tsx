/*
 * Lays out the doll machine: a glass case with belt and claw, the button to catch, the tries left,
 * and a card with progress and awards. One looping animation blinks the lamps and sways the
 * portrait. The belt, carriage, claw and arms have vars of their own, so that code can move each
 * apart from the rest. The case takes its place and size from the module that also describes its
 * picture.
 */
import { glassCase } from '../../art/pictures/CatchDoll/machine';
import {
  Box,
  Bubble,
  Button,
  Caption,
  DarkCard,
  GoldText,
  IconButton,
  Image,
  LightNote,
  List,
  living,
  Page,
  Piece,
  RedDot,
  RoundButton,
  rim,
  swing,
  Text,
} from '../kit';

/**
 * These numbers tie the swings below to the compId of the lamps and the portrait.
 */
const [evenLamps, oddLamps, portrait] = [1, 2, 3];
/**
 * The two rows of lamps run between the same alphas in opposite directions and at the same pace,
 * so one is bright while the other is dim. The portrait is anchored at the middle of its upper
 * edge, so it sways by 1.5 degrees like a picture on a nail.
 */
const blinking = living(
  'blinking',
  swing(evenLamps, 'alpha', 1, 0.25, 12),
  swing(oddLamps, 'alpha', 0.25, 1, 12),
  swing(portrait, 'rotation', -1.5, 1.5, 3),
);

/**
 * Left and right lamps share one box, so a single alpha dims both.
 */
const Lamps = ({ id, y }: { id: number; y: number }) => (
  <Box compId={id} y={y}>
    <Image skin="CatchDoll/lamps.png" x={14} />
    <Image skin="CatchDoll/lamps.png" x={670} />
  </Box>
);

/** Dolls stand on the lower edge of their pictures, on the belt as in the claw. */
const standing = { anchorX: 0.5, anchorY: 1 };

/**
 * The order in the case is depth: belt, dolls, claw, trolley, and the glass over them. Cable, arms
 * and caught doll are children of the claw and go up and down with it, while the trolley follows
 * the carriage alone. The arms turn about their pivots, at -16 and 16. Dolls on the belt stand at
 * 473 + 112 = 585 and the one on the claw at 393 - 341 + 180 = 232, so the claw has 353 to go. The
 * progress fill starts 1 wide in a box of 313.
 */
export default (
  <Page
    title="抓娃娃"
    back="btnReturn"
    help="btnRule"
    backdrop="res/Image/CatchDoll/catch_doll_bg.png"
    animations={[blinking]}
  >
    <Lamps id={evenLamps} y={204} />
    <Lamps id={oddLamps} y={244} />
    <Box var="glassCase" {...glassCase} overlaps>
      <Image var="imgTransporter" skin="res/Image/CatchDoll/track.png" x={-277} y={554} />
      <Box var="transporterBox" y={473}>
        <Box var="dollFabItem" width={158} height={112}>
          <Image name="imgIcon" x={79} y={112} {...standing} />
        </Box>
      </Box>
      <Box var="carriage" x={310} y={393}>
        <Box var="claw" y={-341}>
          <Image skin="CatchDoll/cable.png" x={-6} y={-396} />
          <Image var="iconOnClaw" y={180} {...standing} />
          <Image var="clawLeft" skin="CatchDoll/leftArm.png" x={-16} y={52} pivotX={78} pivotY={10} />
          <Image var="clawRight" skin="CatchDoll/rightArm.png" x={16} y={52} pivotX={12} pivotY={10} />
          <Image skin="CatchDoll/hub.png" x={-42} />
        </Box>
        <Image skin="CatchDoll/trolley.png" x={-55} y={-393} />
      </Box>
      <Image skin="res/Image/CatchDoll/glass.png" />
    </Box>
    <IconButton var="btnWishShop" icon="SoulMate/wishShop.png" label="心愿商店" x={6} y={90} width={92} />

    <Button
      var="btnCatch"
      skin="CatchDoll/button.png"
      label="抓取"
      labelSize={42}
      labelColors="#ffffff"
      labelStroke={6}
      labelStrokeColor={rim('rose')}
      x={322}
      y={844}
      width={176}
      height={150}
    />
    <DarkCard x={508} y={858} width={160} height={64}>
      <LightNote text="次数" x={16} height={64} valign="middle" fontSize={22} />
      <GoldText var="textRestTimes" x={62} width={62} height={64} align="center" valign="middle" fontSize={34} />
    </DarkCard>
    <RoundButton kind="plus" var="btnBuyTimes" x={636} y={858} width={60} height={64} />
    <Box var="imgCatchMode" x={512} y={930} width={180} height={58} solid>
      <Piece kind="check_off" y={5} />
      <Piece kind="check_on" var="imgCatchAll" y={5} />
      <Text text="一键抓取" x={56} height={58} valign="middle" fontSize={26} bold />
    </Box>

    <DarkCard x={262} y={1034} width={440} height={234}>
      <Caption text="兴奋度" x={20} y={16} height={36} valign="middle" strokeColor={rim('rose')} />
      <Piece kind="money" x={102} y={17} width={322} height={34} />
      <Box var="imgProgress" x={106} y={21} width={313} height={26}>
        <Piece kind="bar_rose" var="imgProgressMask" width={1} height={26} />
      </Box>
      <Caption var="textProgress" x={106} y={16} width={314} height={36} align="center" valign="middle" fontSize={22} />
      <List var="awardList" x={10} y={58} width={420} height={170} repeatY={1} hScrollBarSkin="">
        <Box width={140} height={170} solid>
          <Piece kind="tag" x={32} y={134} width={76} />
          <Caption
            name="textThreshold"
            x={32}
            y={134}
            width={76}
            height={34}
            align="center"
            valign="middle"
            fontSize={22}
          />
          <Piece kind="claimed" name="imgGot" x={9} y={7} width={122} height={122} />
          <RedDot name="imgCanGet" x={108} y={2} />
        </Box>
      </List>
    </DarkCard>

    <Box compId={portrait} x={132} y={976} width={228} height={290} anchorX={0.5}>
      <Piece kind="card_gold" width={228} height={290} />
      <Image var="imgIcon" x={14} y={17} width={200} height={253} />
    </Box>
    <Bubble textVar="textBubble" x={4} y={846} width={256} height={112} />
  </Page>
);
