/*
 * Lays out the details of one post: the portrait with arrows on the left, three cards of facts,
 * talents and bonds on the right, and a row of six staff cards along the bottom. A separate
 * vacancy layer holds what is shown when nobody has the post. It starts hidden, and the view must
 * switch it together with the nodes it overlaps.
 */
import {
  Box,
  DarkCard,
  DepartDetailRoleItem,
  GoldText,
  Image,
  LightNote,
  LightText,
  MainButton,
  OtherButton,
  Page,
  Piece,
  RoundButton,
} from '../kit';
import { CardName, Fact } from '../kit/staff';

/**
 * Gives the right-hand cards one column. It ends at 452 + 252 = 704, the same edge as the staff
 * row at 16 + 688.
 */
const sheet = { x: 452, width: 252 };
const line = { height: 36, valign: 'middle' } as const;

/**
 * The order fixes the names the view uses: the first talent's value is TxtAttr1, the third's
 * TxtAttr3. Rows are 46 apart, so the third sits at y 112 and ends at 148, inside the card's 170;
 * a fourth would not fit.
 */
const talents = [
  ['执行力', 'zhixingli'],
  ['沟通力', 'goutongli'],
  ['创新力', 'chuangzaoli'],
];

/**
 * The vacancy title sits at 474, 128, exactly where TxtName falls (452 + 22, 110 + 18), so the two
 * must not show at once. The layer ignores the mouse. AreaFetterDetail is empty and comes last in
 * its card, so it covers the whole of it. Six staff cards at steps of 116 fill the row: 5 * 116 +
 * 108 = 688.
 */
export default (
  <Page titleVar="TxtTitle" back="BtnReturn" backdrop="res/Image/Background/bg50.jpg" backdropVar="ImgBg">
    <Image var="ImgRole" x={16} y={140} width={420} height={840} />
    <Image skin="JobAppoint/title.png" x={106} y={98} width={240} height={56} />
    <CardName var="TxtPost" x={106} y={108} width={240} align="center" />
    <RoundButton kind="left" var="ImgPre" x={8} y={520} />
    <RoundButton kind="right" var="ImgNext" x={380} y={520} />

    <DarkCard y={110} height={170} {...sheet}>
      <CardName var="TxtName" x={22} y={18} width={208} fontSize={32} />
      <Fact label="人气" valueVar="TxtPower" x={22} y={72} />
      <Fact var="BtnAdminLv" label="管理等级" valueVar="textTrainLevel" x={22} y={114} />
    </DarkCard>
    <DarkCard var="NodeAttr" y={292} height={170} {...sheet}>
      {talents.map(([name, icon], i) => [
        <Image skin={`JobAppoint/${icon}.png`} x={18} y={20 + i * 46} width={36} height={36} />,
        <LightNote text={name} x={62} y={20 + i * 46} fontSize={22} {...line} />,
        <GoldText name={`TxtAttr${i + 1}`} x={142} y={20 + i * 46} width={96} {...line} />,
      ])}
    </DarkCard>
    <DarkCard var="NodeRelation" y={474} height={310} {...sheet}>
      <GoldText text="羁绊" x={22} y={14} fontSize={26} {...line} />
      <Piece kind="more" x={208} y={16} width={26} height={32} />
      {[1, 2, 3, 4, 5, 6].map(n => (
        <Box name={`Item${n}`} x={20} y={18 + n * 40} width={212} height={36}>
          <Image skin="Card/fetter_off.png" width={39} height={36} />
          <Image name="ImgSelect" skin="Card/fetter_on.png" width={39} height={36} />
          <LightText name="TxtName" x={50} width={160} {...line} />
        </Box>
      ))}
      <Box var="AreaFetterDetail" width={sheet.width} height={310} />
    </DarkCard>
    <Box var="vacancy" mouseEnabled={false} visible={false}>
      <Image skin="JobAppoint/company_no.png" x={86} y={620} width={280} height={280} />
      <CardName text="虚位以待" x={474} y={128} width={208} fontSize={32} />
      <LightNote text={'任命朋友后，\n这里会列出羁绊'} y={606} align="center" fontSize={22} {...sheet} />
    </Box>
    <OtherButton var="BtnRoleDetail" label="详情" x={463} y={802} />
    <MainButton var="BtnRoleReplace" label="替换" x={463} y={886} />

    <Box var="NodeRoleList" x={16} y={1000} width={688} height={144}>
      {[0, 1, 2, 3, 4, 5].map(i => (
        <DepartDetailRoleItem x={i * 116} />
      ))}
    </Box>
  </Page>
);
