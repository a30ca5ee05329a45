/*
 * Celebrates a finished recycling: a whirl plays, then the title springs in, the rays light up and
 * the awards rise with their button.
 */
import {
  Box,
  DarkCard,
  GainButton,
  Image,
  keys,
  LightNote,
  List,
  Mask,
  motion,
  Piece,
  Skeleton,
  springFrom,
  turning,
  View,
} from '../kit';

/**
 * Node numbers shared by the motions and the compIds below.
 */
const [rays, title, result] = [1, 2, 3];
/**
 * Holds no y, since the rays and the title stand at different heights.
 */
const centredLine = { x: 360, anchorX: 0.5, anchorY: 0.5 };

/** All waits for the whirl to burst. */
const arrive = motion('arrive', {
  [rays]: { alpha: keys(0.6, 0, 0.9, 0.45) },
  [title]: springFrom(0, 0.3, 0.7),
  [result]: { alpha: keys(0.7, 0, 0.9, 1), y: keys(0.7, 760, 0.9, 720) },
});

/**
 * The result rests at y 720, which is also its last key in arrive; change both together. The award
 * list is anchored by its middle at 250, half the card's 500.
 */
export default (
  <View width={720} height={1280} animations={[arrive, turning(rays, 16)]}>
    <Mask alpha={0.9} />
    <Piece compId={rays} kind="rays" {...centredLine} y={520} width={700} height={700} />
    <Skeleton var="whirl" url="res/DragonBones/CardRecycle/whirl.sk" x={360} y={520} />
    <Image compId={title} skin="CardRecycle/success.png" {...centredLine} y={270} />
    <Box compId={result} y={720}>
      <DarkCard kind="card_dusk" x={110} width={500} height={216}>
        <LightNote text="碎片化作了" y={20} width={500} align="center" fontSize={24} />
        <List var="awardList" x={250} y={64} height={130} anchorX={0.5} repeatY={1}>
          <Box width={130} height={130} />
        </List>
      </DarkCard>
      <GainButton var="btn_confirm" label="确定" x={220} y={252} width={280} height={80} />
    </Box>
  </View>
);
