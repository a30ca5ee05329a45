/*
 * Shows one talent in a popup, with two effect boxes side by side, an arrow between them, and the
 * means to raise its level. Below the boxes, three alternatives share the same area: obj_bottom
 * with the points and buttons, obj_max, and txt_preSkill. The last two start hidden, so showing
 * either means hiding obj_bottom.
 */
import { Box, DarkCard, GainButton, GoldText, Image, LightText, MainButton, Mask, Piece, Popup, View } from '../kit';
import { TalentBadge } from './parts/talent';

/**
 * Used twice: to place the popup, and to cancel that place for its content. Change the numbers
 * here only, or the content shifts against its frame.
 */
const [left, top] = [70, 260];

/**
 * Both boxes use the same inner names, so txt_title has to be looked up within leftShowBox or
 * rightShowBox. They span 118 to 314 and 406 to 602, evenly about the stage's middle at 360.
 */
const Effect = ({ name, x }: { name: string; x: number }) => (
  <DarkCard var={name} x={x} y={600} width={196} height={160}>
    <GoldText name="txt_title" y={14} width={196} align="center" />
    <LightText
      name="txt_content"
      x={12}
      y={52}
      width={172}
      height={92}
      align="center"
      valign="middle"
      wordWrap
      leading={6}
    />
  </DarkCard>
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="学习天赋" close="btn_close" dark x={left} y={top} width={580} height={730}>
      {/* Its children are placed on the stage. */}
      <Box x={-left - 24} y={-top - 52}>
        <Piece kind="glow" x={200} y={266} width={320} height={320} alpha={0.5} mouseEnabled={false} />
        <TalentBadge var="badge" x={254} y={328} scaleX={1.4} scaleY={1.4} />
        <Effect name="leftShowBox" x={118} />
        <Image var="obj_arrow" skin="Renown/onward.png" x={326} y={652} width={68} height={56} />
        <Effect name="rightShowBox" x={406} />
        <Box var="obj_bottom" y={790}>
          <Image skin="Talent/point.png" x={246} width={44} height={44} />
          <LightText text="剩余天赋点" x={296} height={44} valign="middle" />
          <GoldText var="txt_leftCnt" x={428} width={80} height={44} valign="middle" fontSize={30} />
          <MainButton var="btn_upgradeOne" label="升一级" x={118} y={72} />
          <GainButton var="btn_upgradeAll" label="一键升级" x={372} y={72} />
        </Box>
        <Image var="obj_max" skin="Talent/mastered.png" visible={false} x={189} y={810} width={342} height={100} />
        <LightText
          var="txt_preSkill"
          visible={false}
          x={100}
          y={790}
          width={520}
          height={150}
          align="center"
          valign="middle"
          leading={14}
          color="#ffb3c8"
        />
      </Box>
    </Popup>
  </View>
);
