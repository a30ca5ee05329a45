/*
 * Lays out one red envelope in two states that share a frame: unopenedBox, with a coin to press,
 * and openedBox, with the amount and the list of members. Both boxes start hidden, so the view
 * must reveal one of them. Three animations are handed to the root: beckoning moves the coin and
 * its glow, opening unfolds the envelope, and showering throws cash over it. They reach their
 * nodes by compId, so the numbers in the motions and in the markup have to agree.
 */
import { times } from '../../art/drawing';
import {
  Box,
  centred,
  Frame,
  Image,
  keys,
  living,
  Mask,
  type Moves,
  motion,
  Piece,
  RoundButton,
  Rows,
  springFrom,
  swing,
  View,
} from '../kit';
import { Gilt, HeadBox, Ink } from './parts/pieces';

/**
 * These ids are both the keys of the motions and the compId of the nodes. The coins take 10 to 23,
 * so a new id here must stay out of that range.
 */
const [coin, glow, flap, card, amount, rays] = [1, 2, 3, 4, 5, 6];
/** Where the flap is joined to the envelope. */
const hinge = 240;

/**
 * scaleX and scaleY get the same range so that the coin keeps its shape, and the glow shares their
 * last argument to stay in step with it.
 */
const beckoning = living(
  'beckoning',
  ...['scaleX', 'scaleY'].map(key => swing(coin, key, 1, 1.08, 9)),
  swing(glow, 'alpha', 0.2, 0.8, 9),
);

/** The flap folds up, and the card slides out. */
const opening = motion('opening', {
  [flap]: { scaleY: keys(0, -1, 0.25, 1) },
  [card]: {
    y: [
      [0, 400],
      [0.2, 400, 'backOut'],
      [0.7, 70],
    ],
  },
  [amount]: springFrom(0, 0.4, 0.6),
});

/**
 * The 14 coins fan out evenly: reach runs from -6.5 * 46 = -299 to 299. The remainder scatters the
 * peaks without randomness, so each showing looks the same: coin 3 gets -20 + 159 = 139, coin 4
 * gets -20 + 212 % 170 = 22. Delays repeat in fours, from 0.2 to 0.41.
 */
const coins = times(14, i => ({
  compId: 10 + i,
  reach: (i - 6.5) * 46,
  peak: -20 + ((i * 53) % 170),
  delay: 0.2 + (i % 4) * 0.07,
}));
/**
 * A coin rises to its peak in 0.5 and falls to 900 by 1.3 after its delay, while x moves steadily,
 * which bends the path into an arc. Coin 0 leaves x 280 at 0.2 and ends at 280 - 358.8 = -78.8 at
 * 1.5. Alpha is held at 0 until the delay, so waiting coins don't show as a pile, and is back at 0
 * at the end.
 */
const flight = ({ compId, reach, peak, delay }: (typeof coins)[number]): Moves => ({
  [compId]: {
    x: keys(delay, 280, delay + 1.3, 280 + reach * 1.2),
    y: [
      [delay, 400, 'quadOut'],
      [delay + 0.5, peak, 'quadIn'],
      [delay + 1.3, 900],
    ],
    rotation: keys(delay, 0, delay + 1.3, reach * 2),
    alpha: keys(0, 0, delay, 0, delay + 0.1, 1, delay + 1, 1, delay + 1.3, 0),
  },
});
/**
 * The merge works because each coin has its own compId; a repeated one would replace the earlier
 * moves. The last coin ends at 0.41 + 1.3 = 1.71, just before the rays fade out at 1.8.
 */
const showering = motion(
  'showering',
  Object.assign({ [rays]: { alpha: keys(0, 0, 0.4, 1, 1.8, 0), rotation: keys(0, 0, 1.8, 50) } }, ...coins.map(flight)),
);

/**
 * Sibling order makes the envelope work. The card comes after the lining and before the pocket, so
 * at y 400 it is hidden behind the pocket, which starts at 340, and it appears as it rises to 70,
 * its resting y. The flap is anchored at its bottom edge, so scaleY from -1 to 1 turns it about
 * the hinge. The name textName recurs in unopenedBox, the card and the member rows, so look it up
 * from the box that holds it.
 */
export default (
  <View width={720} height={1280} animations={[beckoning, opening, showering]}>
    <Mask alpha={0.8} />
    <Frame x={80} y={40} width={560} height={1170}>
      <Box var="unopenedBox" visible={false} y={hinge}>
        <Image skin="res/Image/RedEnvelope/closed.png" width={560} height={830} />
        <HeadBox size={132} x={214} y={56} />
        <Gilt name="textName" y={200} width={560} height={44} fontSize={32} color="#ffffff" />
        <Gilt text="恭喜发财，大吉大利" y={258} width={560} height={56} fontSize={42} />
        <Piece kind="glow" compId={glow} x={280} y={450} width={340} height={340} {...centred} />
        <Image
          var="btnOpen"
          compId={coin}
          skin="RedEnvelope/coin.png"
          x={280}
          y={450}
          width={180}
          height={180}
          {...centred}
        />
      </Box>

      <Box var="openedBox" visible={false}>
        <Piece kind="rays" compId={rays} x={280} y={260} width={720} height={720} alpha={0} {...centred} />
        <Image skin="RedEnvelope/flap.png" compId={flap} y={hinge + 1} width={560} height={240} anchorY={1} />
        <Image skin="RedEnvelope/lining.png" y={hinge} width={560} height={260} />
        <Box var="card" compId={card} x={60} y={70}>
          <Image skin="RedEnvelope/card.png" width={440} height={400} />
          <HeadBox size={96} x={172} y={22} />
          <Ink name="textName" y={122} width={440} height={36} align="center" fontSize={28} bold />
          <Box compId={amount} x={220} y={214}>
            <Image skin="Common/token_diamond_b.png" x={-106} y={-36} width={76} height={76} />
            <Ink var="textMyGetMoney" x={-20} y={-48} width={200} height={96} fontSize={80} color="#d92038" bold />
          </Box>
          <Ink var="textLuck" y={270} width={440} height={32} align="center" />
        </Box>
        <Image skin="res/Image/RedEnvelope/pocket.png" y={340} width={560} height={730} />

        <Gilt text="已领取" x={44} y={452} width={84} height={40} />
        <Gilt var="textNumCount" x={132} y={452} width={100} height={40} align="left" color="#ffffff" />
        <Gilt text="剩余" x={320} y={452} width={60} height={40} />
        <Gilt var="textMoneyCount" x={384} y={452} width={140} height={40} align="left" color="#ffffff" />
        <Rows var="memberList" x={44} y={512} width={472} height={442} spaceY={0}>
          <Box width={472} height={80}>
            <HeadBox size={64} x={6} y={8} />
            <Ink name="textName" x={84} y={8} width={240} height={34} bold />
            <Ink name="textTime" x={84} y={42} width={240} height={28} fontSize={20} color="#a0604a" />
            <Ink name="textMoney" x={326} width={96} height={78} align="right" fontSize={30} color="#d92038" bold />
            <Image skin="Common/token_diamond_b.png" x={428} y={20} width={38} height={38} />
            <Image skin="RedEnvelope/rule.png" y={78} width={472} height={2} />
          </Box>
        </Rows>
        <Box var="myHeadBox" x={48} y={978} scaleX={0.75} scaleY={0.75} />
        <Gilt text="我的领取时间" x={128} y={990} width={160} height={44} align="left" />
        <Gilt var="textMyGetTime" x={330} y={990} width={180} height={44} align="right" color="#ffffff" />
        {coins.map(({ compId }) => (
          <Image
            skin="RedEnvelope/cash.png"
            overlaps
            compId={compId}
            x={280}
            y={400}
            width={60}
            height={60}
            alpha={0}
            {...centred}
          />
        ))}
      </Box>
      <RoundButton var="btnClose" x={248} y={1094} />
    </Frame>
  </View>
);
