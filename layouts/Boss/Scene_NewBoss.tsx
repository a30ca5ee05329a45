/*
 * Draws the room of the free talk, with the beams, touches, figures and effects as children of the
 * background, so they move with it.
 */
import { room } from '../../art/pictures/BossFight/floorPlan';
import { Image, Page, Sprite } from '../kit';
import { beams, searchlights } from './parts/searchlights';

/**
 * `clickNode` covers the room but lies below the figures. `effectNode` lies on top and ignores the
 * mouse.
 */
export default (
  <Page title="自由商谈" back="btn_exit" animations={[searchlights]}>
    <Image var="bgImg" skin="res/Image/test/bg.jpg" {...room} overlaps>
      {beams}
      <Sprite var="clickNode" {...room} />
      <Sprite var="playerNode" />
      <Sprite var="effectNode" mouseEnabled={false} />
    </Image>
  </Page>
);
