/*
 * Lays out the pop-up list from which a material is chosen, with a sign for an empty result.
 */
import { Box, LightText, Piece, Rows } from '../kit';
import { cream, EmptySign, Inlay, Shrine } from './parts/temple';

/**
 * A cell of 130 at scale 0.8 is 104 high, which leaves 12 above and below it in a row of 128.
 */
export default (
  <Shrine title="选择材料" height={800} maskVar="imgBg">
    <Rows var="compList" y={8} width={640} height={620}>
      <Box width={640} height={128} solid>
        <Inlay width={640} height={128} />
        <Box name="iconContainer" x={16} y={12} scaleX={0.8} scaleY={0.8} />
        <LightText name="textName" x={140} y={26} fontSize={30} bold />
        <LightText name="textStrength" x={140} y={72} color={cream} />
        <Piece kind="btn_plus" x={556} y={34} width={56} height={60} />
      </Box>
    </Rows>
    <EmptySign text="没有符合条件的宝物" y={210} />
  </Shrine>
);
