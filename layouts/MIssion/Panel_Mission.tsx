/*
 * Lays out the daily missions as a full page, with today's liveness and its chest bar above a list
 * of mission cards, and the shared tip on top with two buttons added.
 */
import { colour } from '../../art/palette';
import { AwardRow, Bar, Box, Card, GainButton, Image, MainButton, Note, Page, Rows, SmallButton, Text } from '../kit';
import { Assistant, BoxTip, Chest, shining, Total } from './parts/liveness';

/**
 * The bar and the chest sit in one box scaled by 0.92, so they shrink together and the star stays
 * on the bar's centre, 143 in the box's own measure. In a card `ImgGet` overlaps the progress text
 * and `BtnGet`, and starts hidden. The two added buttons lie at y 820, below the tip that ends at
 * 800, and also wait for `visible`.
 */
export default (
  <Page title="任务" back="btnReturn" backdrop="res/Image/Mission/workroom.jpg" animations={[shining]}>
    <Box var="dailyTaskView">
      <Assistant x={410} y={74} height={216} />
      <Image skin="Mission/headline.png" x={30} y={88} />
      <Total textVar="TextActive" x={36} y={188} />
      <Box name="Box" x={29} y={303} scaleX={0.92} scaleY={0.92}>
        <Bar var="ProgressBar" tone="gold" back="money" x={-3} y={131} width={726} height={24} />
        <Chest var="Box1" x={120} anchorX={0.5} />
      </Box>
      <Rows var="List" x={20} y={494} width={680} height={772} spaceY={8}>
        <Card width={680} height={184}>
          <Image var="emblem" x={16} y={40} width={96} height={96} />
          <Text var="TextName" x={126} y={18} width={160} fontSize={28} bold />
          <Note var="TextDes" x={290} y={25} width={370} />
          <AwardRow var="box" x={126} y={66} width={360} cellSize={94} space={6} />
          <Text var="TextProgress" x={510} y={66} width={146} align="center" bold color="#2a3258" />
          <SmallButton var="BtnGet" x={510} y={102} width={146} height={60} labelStrokeColor={colour.ink} />
          <Image var="ImgGet" skin="Mission/done.png" x={522} y={60} visible={false} />
        </Card>
      </Rows>
    </Box>
    <BoxTip>
      <GainButton var="bGet" label="领取" x={110} y={820} visible={false} />
      <MainButton var="bGet2" label="分享双倍" x={380} y={820} visible={false} />
    </BoxTip>
  </Page>
);
