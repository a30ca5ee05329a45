/*
 * Fills the present window with a list of reward cards, whose template has a caption, two award
 * slots and a claim button with its stamp.
 */
import { Box, Caption, ClaimButton, GoalCard, Rows } from '../kit';
import { PresentWindow } from './parts/presents';

/**
 * Three cards fit whole, 3 × 172 + 2 × 6 = 528 of 634; a fourth is cut at the edge.
 */
export default (
  <PresentWindow title="赠送奖励" headline="res/Image/Vip/thanksWords.png" text="连领7天，钻石全额返还">
    <Rows var="awardList" y={276} width={640} height={634} spaceY={6}>
      <Box width={640} height={172}>
        <GoalCard width={640} height={172} />
        <Caption var="lvTxt" x={50} y={6} width={400} height={40} valign="middle" />
        <Box var="box1" x={20} y={52} />
        <Box var="box2" x={136} y={52} />
        <ClaimButton button="getBtn" stamp="getImg" x={462} y={66} />
      </Box>
    </Rows>
  </PresentWindow>
);
