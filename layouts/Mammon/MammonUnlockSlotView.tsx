/*
 * Lays out the pop-up that unlocks a slot: a carp in its alcove, then the item needed with the
 * number owned, a hint and the button.
 */
import { Box, GainButton, Image, LightText, RichText } from '../kit';
import { Inlay, Shrine } from './parts/temple';

/**
 * `Shrine` leaves its children 760 - 156 = 604 units of height, so the button at 518 has 86 to fit
 * in.
 */
export default (
  <Shrine title="护佑锦鲤" height={760}>
    <Image skin="res/Image/Mammon/alcove.png" x={80} y={-10} width={480} height={300} />
    <Image skin="res/Image/Mammon/carp.png" x={200} y={20} width={240} height={240} />
    <Inlay y={290} width={640} height={210} />
    <Box var="itemBox" x={160} y={304} width={130} height={130} />
    <LightText var="textName" x={310} y={326} fontSize={30} bold />
    <LightText text="拥有" x={310} y={380} />
    <RichText var="textItemNum" x={340} y={380} width={90} align="right" />
    <RichText var="textHint" x={20} y={448} width={600} align="center" />
    <GainButton var="btnUnlock" label="解锁" x={195} y={518} width={250} />
  </Shrine>
);
