import { gloss } from '../../art/palette';
import { AwardRow, Banner, Box, Caption, GoalCard, Note, Page, PillTabs, Rows, SmallButton, Text } from '../kit';

const action = { x: 502, y: 74, width: 156, height: 62, visible: false };
const aside = { x: 502, width: 156, align: 'center', bold: true } as const;

export default (
  <Page title="分享" back="btnClose">
    <Banner
      y={84}
      height={340}
      picture="res/Image/Share/share_banner.jpg"
      figure="res/DragonBones/Share/presenter.sk"
      headline="Share/headline.png"
      text="叫上朋友，一起来看直播"
    />
    <PillTabs var="tab" x={16} y={444} width={688} height={56} space={4} labelSize={22} />
    <Rows var="list" x={20} y={518} width={680} height={700} spaceY={10}>
      <Box width={680} height={164}>
        <GoalCard width={680} />
        <Caption var="t1" x={50} y={6} width={400} height={40} valign="middle" />
        <AwardRow var="box1" x={20} y={54} width={460} cellSize={96} space={14} />
        <Text var="t3" {...aside} y={34} color={gloss.rose[2]} />
        <Text var="t4" text="已领取" {...aside} y={88} color={gloss.mint[2]} visible={false} />
        <SmallButton var="btn1" tone="gold" label="领取" {...action} />
        <SmallButton var="btn2" label="分享" {...action} />
      </Box>
    </Rows>
    <Note text="分享奖励暂未开放" y={1232} width={720} align="center" fontSize={22} />
  </Page>
);
