import {
  Box,
  DarkCard,
  DarkRow,
  GoldText,
  Image,
  LightNote,
  LightText,
  Mask,
  PillTabs,
  Rows,
  View,
  Window,
} from '../kit';
import { CatCrest, Standings } from '../kit/lottery';

const cell = { height: 140, valign: 'middle', fontSize: 30 } as const;
const total = { ...cell, height: 100 };
const count = { x: 260, width: 120, align: 'center' } as const;
const value = { x: 382, width: 170, align: 'right' } as const;
const type = { width: 288, height: 56, align: 'center', valign: 'middle', fontSize: 28, bold: true } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <CatCrest />
    <Window title="历史记录" close="btn_close" dark width={640} height={960} y={160}>
      <PillTabs var="nav_type" labels="我的记录,全服记录" x={12} y={8} width={576} selectedIndex={-1} />
      <Box var="personInfo" x={12} y={84} visible={false}>
        <LightNote text="奖项" x={130} fontSize={22} />
        <LightNote text="中奖次数" fontSize={22} {...count} />
        <LightNote text="奖金" fontSize={22} {...value} />
        <Rows var="recordList" y={40} width={576} height={596}>
          <DarkRow width={576} height={140}>
            <Image var="img_prize" x={22} y={24} width={92} height={92} />
            <LightText var="txt_rank" x={130} bold {...cell} />
            <LightText var="txt_num" {...count} {...cell} />
            <GoldText var="txt_value" {...value} {...cell} />
          </DarkRow>
        </Rows>
        <DarkCard kind="card_dusk_on" y={648} width={576} height={100}>
          <LightText text="合计" x={130} bold {...total} />
          <LightText var="txt_allNum" {...count} {...total} />
          <GoldText var="txt_allValue" {...value} {...total} />
        </DarkCard>
      </Box>
      <Box var="allInfo" x={12} y={74} visible={false}>
        <DarkRow var="box_rankType" width={576} height={56}>
          <DarkCard var="typeMark" kind="card_dusk_on" width={288} height={56} />
          <LightText name="txt_rank1" text="收益榜" {...type} />
          <LightText name="txt_rank2" text="亏损榜" x={288} {...type} />
        </DarkRow>
        <Standings value="收益" y={70} height={688} />
      </Box>
    </Window>
  </View>
);
