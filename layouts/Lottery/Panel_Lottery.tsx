import { range } from '../../tables/make';
import {
  Box,
  Caption,
  centred,
  DarkCard,
  DarkRow,
  GainButton,
  IconButton,
  Image,
  keys,
  LightNote,
  LightText,
  living,
  MainButton,
  Mask,
  motion,
  NotOpen,
  Page,
  Piece,
  Popup,
  RedDot,
  RichText,
  RoundButton,
  rim,
  SmallButton,
  swing,
  Text,
} from '../kit';
import { Dial, Signs } from '../kit/lottery';

const [wheel, halo, cat, keeper, leftLantern, rightLantern, firstSign] = [1, 2, 3, 4, 5, 6, 7];
const hub = { x: 462, y: 336, ...centred };
const round = 90;
const seats = range(firstSign, firstSign + 11);
/** The signs stay upright, like the cabins of a Ferris wheel. */
const turning = motion('turning', {
  [wheel]: { rotation: keys(0, 0, round, 360) },
  ...Object.fromEntries(seats.map(seat => [seat, { rotation: keys(0, 360, round, 0) }])),
});
const onParchment = { color: '#864413', height: 62, valign: 'middle' } as const;
/** The place of two buttons, of which only one shows at a time. */
const action = { x: 330, y: 1184, width: 360, height: 84 };

const ResultRow = ({ level }: { level: number }) => (
  <DarkRow name={`resultItem${level}`} x={36} y={628 + 72 * level} width={648} height={68}>
    <Image skin={`Lottery/prize_${level}.png`} x={12} y={8} width={52} height={52} />
    <LightText name="txt_name" x={74} height={68} valign="middle" fontSize={26} bold />
    <Image name="img_flag" skin="Lottery/lottery_010.png" x={256} y={34} visible={false} {...centred} />
    {range(0, 3).map(place => (
      <Image skin="Lottery/socket.png" x={360 + 70 * place} y={3} />
    ))}
    <Signs name="resultList" x={360} y={3} repeatX={4} hScrollBarSkin="" />
  </DarkRow>
);

export default (
  <Page
    title="生肖馆"
    back="btn_close"
    backdrop="res/Image/Lottery/bg.jpg"
    animations={[
      turning,
      living(
        'living',
        swing(halo, 'rotation', -20, 20),
        swing(cat, 'rotation', -5, 5, 4),
        swing(keeper, 'y', 142, 148, 3),
        swing(leftLantern, 'rotation', -6, 6, 3),
        swing(rightLantern, 'rotation', 5, -5, 2),
      ),
    ]}
  >
    <Image compId={leftLantern} skin="Lottery/lantern.png" x={46} y={84} anchorX={0.5} />
    <Image compId={rightLantern} skin="Lottery/lantern.png" x={690} y={176} anchorX={0.5} />
    <Dial compId={wheel} firstSign={firstSign} scaleX={0.72} scaleY={0.72} {...hub} />
    <Image compId={halo} skin="res/Image/Lottery/halo.png" width={250} height={250} {...hub} />
    <Image compId={cat} skin="Lottery/cat.png" width={168} height={161} {...hub} />
    <Image compId={keeper} skin="res/Image/Lottery/keeper.png" x={-34} y={142} />
    <Image skin="res/Image/Lottery/counter.png" y={556} width={720} height={60} />
    {/* Not the page's own, which would lie over the mask of the tickets. */}
    <RoundButton kind="help" var="btn_tip" x={648} y={94} />
    <IconButton var="btn_rank" icon="Lottery/rank.png" label="排行榜" x={20} y={1177} />
    <IconButton var="btn_history" icon="Lottery/history.png" label="历史记录" x={120} y={1177} />
    <IconButton var="btn_lastBuy" icon="Lottery/tickets.png" label="上期购买" x={220} y={1177} />

    <DarkCard x={20} y={590} width={680} height={338} />
    <Piece kind="ribbon_rose" x={150} y={554} width={420} height={76} />
    <Caption
      var="txt_title"
      x={200}
      y={560}
      width={320}
      height={52}
      align="center"
      valign="middle"
      fontSize={30}
      strokeColor={rim('rose')}
    />
    {range(0, 3).map(level => (
      <ResultRow level={level} />
    ))}

    <Box x={20} y={938}>
      <Image
        var="img_bottomDi"
        skin="res/Image/Lottery/parchment.png"
        sizeGrid="36,36,36,36"
        width={680}
        height={176}
      />
      <Box var="termBox">
        <RichText var="txt_curTitle" x={40} y={36} width={300} color="#864413" fontSize={22} />
        <Text var="txt_leftTime" x={360} y={18} width={280} align="right" fontSize={46} bold {...onParchment} />
        <Text text="本期已购" x={40} y={90} bold {...onParchment} />
        <Text var="txt_noBuy" text="本期还没有购买彩票" x={360} y={90} width={280} align="right" {...onParchment} />
        <Signs var="buyList1" x={160} y={90} repeatX={3} visible={false} />
        <Signs var="buyList2" x={160} y={156} repeatX={5} visible={false} />
        <SmallButton var="btn_moreBuy" tone="grape" label="更多" x={528} y={158} width={112} visible={false} />
      </Box>
    </Box>
    <NotOpen y={944} />
    <MainButton var="btn_buy" label="购买彩票" {...action}>
      <RedDot var="img_redPoint" x={338} y={-4} />
    </MainButton>
    <GainButton var="btn_get" label="领取奖金" {...action} visible={false} />

    <Box var="box_moreBuy" width={720} height={1280} visible={false}>
      <Mask var="moreBuyMask" alpha={0.85} />
      <Popup name="moreBuy" title="本期已购" dark height={460}>
        <Signs var="moreBuyList" x={34} y={16} repeatX={4} repeatY={3} size={110} />
      </Popup>
      <LightNote text="点击空白处关闭" y={886} width={720} align="center" fontSize={22} />
    </Box>
  </Page>
);
