/*
 * Lays out the achievement screen as a tree of kit elements over a full-size mask. A framed hall
 * with a presenter and a headline fills the top, and a cabinet below holds the tabs and the list.
 * The list contains one sample row, whose named parts stand for the name, description, awards,
 * progress and button of an entry.
 */
import {
  AwardRow,
  Bar,
  Box,
  Caption,
  Frame,
  GainButton,
  GoldText,
  Image,
  Mask,
  RedDot,
  RichText,
  RoundButton,
  Rows,
  ScrollTabs,
  Skeleton,
  View,
} from '../kit';

/**
 * A row takes 172 with its gap, so the list's 714 show four whole rows and a strip of the fifth.
 * The done stamp lies across the progress bar and the button and starts hidden, as does the panel
 * for a finished category, so whoever shows them has to hide what they cover.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Frame x={20} y={84} width={680} height={1140}>
      <Image skin="res/Image/Achievement/hall.png" width={680} height={330} />
      <Skeleton url="res/DragonBones/Achievement/presenter.sk" x={478} y={636} />
      <Image skin="Achievement/headline.png" x={56} y={38} />
      <Caption text="每一步，都值得一座奖杯" x={56} y={142} width={336} align="center" strokeColor="#35188f" />
      <Image skin="res/Image/Achievement/cabinet.png" y={300} width={680} height={840} />
      <ScrollTabs var="tabExNode" x={34} y={326} />
      <Rows var="achievementList" x={26} y={398} width={628} height={714} spaceY={8}>
        <Box width={628} height={164}>
          <Image var="img_back" skin="Achievement/plaque.png" width={628} height={164} />
          <Image var="img_medal" skin="Achievement/medal_1.png" x={10} y={6} />
          <GoldText var="txt_name" x={132} y={4} width={160} height={48} valign="middle" fontSize={26} />
          <RichText var="txt_desc" x={262} width={350} fontSize={20} color="#afb8e1" wordWrap mouseEnabled={false} />
          <AwardRow var="box_itemNode" x={128} y={61} width={292} cellSize={92} />
          <Bar var="bar_progress" tone="mint" back="money" x={452} y={62} width={152} height={18} />
          <GainButton var="btn_get" x={444} y={88} width={168} height={64} labelSize={26} />
          <RedDot var="img_redPoint" x={590} y={82} />
          <Image var="img_done" skin="Achievement/done.png" x={462} y={56} visible={false} />
        </Box>
      </Rows>
      <Box var="allDone" y={500} visible={false}>
        <Image skin="Achievement/allDone.png" x={140} />
        <Caption text="这一类成就已全部达成！" y={380} width={680} align="center" fontSize={30} />
      </Box>
      <RoundButton var="btn_close" x={630} y={-22} />
    </Frame>
  </View>
);
