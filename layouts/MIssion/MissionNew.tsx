/*
 * Lays out a mission pop-up: a road, a headline, a list of goals with stars, and one place for an
 * action button that either `b1` or `b2` can fill.
 */
import { Box, DarkCard, Frame, GainButton, Image, LightText, MainButton, Mask, Piece, Rows, View } from '../kit';
import { Road } from './parts/road';

/**
 * Both buttons get this one rectangle, centred in the frame of 660, and both start hidden, so at
 * most one should be shown.
 */
const action = { x: 195, y: 726, width: 270, height: 78, visible: false };
const line = { height: 96, valign: 'middle' } as const;

/**
 * Four rows of 98 fill the list of 392 without a gap. In a row `m1` and `m2` lie over the same
 * unlit star, and `m1` is the one shown at first.
 */
export default (
  <View width={720} height={1280}>
    <Mask var="bg" />
    <Frame x={30} y={220} width={660} height={836}>
      <DarkCard width={660} height={836} />
      <Road x={20} y={20} />
      <Image skin="MissionNew/headline.png" x={40} y={56} />
      <Rows var="list" x={30} y={316} width={600} height={392} spaceY={0}>
        <Box width={600} height={98}>
          <Piece kind="star_off" x={16} y={30} width={36} height={36} />
          <Piece kind="glow" var="m1" x={-8} y={6} width={84} height={84}>
            <Piece kind="star_on" x={14} y={14} width={56} height={56} />
          </Piece>
          <Piece kind="star_on" var="m2" x={14} y={28} width={40} height={40} visible={false}>
            <Piece kind="tick" x={16} y={18} width={30} height={25} />
          </Piece>
          <LightText var="t1" x={76} width={410} {...line} fontSize={26} wordWrap />
          <LightText var="t2" x={490} width={100} {...line} align="right" bold />
          <Piece kind="line" var="line" y={94} width={600} alpha={0.4} />
        </Box>
      </Rows>
      <GainButton var="b1" label="领取" {...action} />
      <MainButton var="b2" label="前往" {...action} />
    </Frame>
  </View>
);
