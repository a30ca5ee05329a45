import { gloss } from '../../art/palette';
import {
  Banner,
  Box,
  Caption,
  ClaimButton,
  GainButton,
  GoalCard,
  Image,
  LightText,
  List,
  living,
  Page,
  Piece,
  PillTabs,
  Price,
  RedDot,
  Rows,
  swing,
  Text,
} from '../kit';

interface PlanPageProps {
  /** What the names of its nodes begin with. */
  plan: 'month' | 'mul';
  list: string;
  picture: string;
  text: string;
  /** Of the gem that floats over the banner. */
  compId: number;
}

const PlanPage = ({ plan, list, picture, text, compId }: PlanPageProps) => (
  <Box>
    <Banner
      picture={picture}
      figure={`res/DragonBones/Vip/${plan}Banker.sk`}
      headline={`res/Image/Vip/${plan}Words.png`}
      y={80}
      height={380}
    >
      <Image compId={compId} skin="VipLounge/gem.png" x={470} y={60} anchorX={0.5} anchorY={0.5} />
      <Caption text={text} y={168} width={470} align="center" stroke={5} />
      <Piece kind="card_jewel" x={16} y={250} width={452} height={110} />
      <LightText text="只需" x={38} y={268} fontSize={22} />
      <Price money="diamond" textVar={`${plan}Txt`} x={90} y={262} fontSize={26} color="#ffffff" />
      <LightText text="共得" x={38} y={316} fontSize={22} />
      <Price
        money="boundDiamond"
        textVar={`${plan}Total`}
        x={86}
        y={304}
        width={170}
        fontSize={34}
        color={gloss.gold[0]}
      />
      <GainButton var={`${plan}Btn`} label="投资" x={254} y={268} width={198} height={76} />
    </Banner>
    <Rows var={list} x={24} y={572} width={672} height={696} spaceY={6}>
      <Box width={672} height={172}>
        <GoalCard width={672} height={172} />
        <Caption var="t1" x={50} y={6} width={400} height={40} valign="middle" />
        <Box var="box1" x={20} y={52} />
        <Text var="t3" x={146} y={52} width={330} height={106} valign="middle" />
        <ClaimButton button="btn1" stamp="gotImg" x={478} y={66} width={172} />
      </Box>
    </Rows>
  </Box>
);

const float = [1, 2].flatMap(gem => [swing(gem, 'y', 52, 70, 4), swing(gem, 'rotation', -12, 12, 3)]);

export default (
  <Page title="投资" back="closeBtn" backdrop="res/Image/Vip/lounge.jpg" animations={[living('living', ...float)]}>
    <Box var="boxMonth">
      <PlanPage
        plan="month"
        list="listMonth"
        picture="res/Image/Vip/tzzx_006.png"
        text="一次投资，天天有绑钻"
        compId={1}
      />
    </Box>
    <Box var="boxMul" visible={false}>
      <PlanPage plan="mul" list="listMul" picture="res/Image/Vip/tzzx_007.png" text="等级越高，回报越多" compId={2} />
      <PillTabs var="mulTab" visible={false} />
    </Box>
    <List var="listTop" x={24} y={476} repeatX={2} repeatY={1} spaceX={12} selectEnable>
      <Box width={330} height={84}>
        <Piece kind="card_dusk" width={330} height={84} />
        <Image var="icon1" x={50} y={12} width={60} height={60} />
        <Image var="img2" skin="VipLounge/tab.png" width={330} height={84}>
          <Image var="icon2" x={42} y={2} width={76} height={76} />
        </Image>
        <Caption
          var="txt"
          x={128}
          width={170}
          height={82}
          valign="middle"
          fontSize={32}
          stroke={5}
          strokeColor="#4a1f6b"
        />
        <RedDot var="redImg" x={304} y={-4} />
      </Box>
    </List>
  </Page>
);
