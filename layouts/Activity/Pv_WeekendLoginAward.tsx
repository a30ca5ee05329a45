import { Banner, Image, living, Period, Piece, RewardRow, Rows, swing, View, weekPage } from '../kit';

const [cat, paw] = [1, 2];

export default (
  <View
    width={720}
    height={1280}
    animations={[living('living', swing(cat, 'scaleY', 1, 1.02, 5), swing(paw, 'rotation', 14, 36, 10))]}
  >
    <Banner
      y={weekPage.top}
      picture="res/Image/Activity/event_bg_zmhd.png"
      headline="res/Image/Activity/event_txt_ldhl.png"
      text="每天来看看，招财猫有礼相送"
    >
      <Image compId={paw} skin="Activity/paw.png" x={634} y={196} pivotX={32} pivotY={112} />
      <Image compId={cat} skin="res/Image/Activity/event_bg_miao.png" x={548} y={274} anchorX={0.5} anchorY={1} />
    </Banner>
    <Period textVar="TxtTime" text="敬请期待" />
    <Piece kind="card_dusk" x={30} y={500} width={660} height={630} />
    <Image skin="res/Image/Activity/event_txt_hlfl.png" x={360} y={496} anchorX={0.5} anchorY={0.5} />
    <Rows var="ListItems" x={55} y={570} width={610} height={536} spaceX={12} spaceY={18}>
      <RewardRow width={610} height={160} />
    </Rows>
  </View>
);
