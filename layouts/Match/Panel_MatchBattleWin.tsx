/*
 * Lays out the victory screen: a title and a cup spring in over turning rays, confetti falls, and
 * the awards and a closing button stand below.
 */
import {
  AwardRow,
  Caption,
  centred,
  centredText,
  GainButton,
  Image,
  keys,
  Mask,
  motion,
  Piece,
  springFrom,
  turning,
  View,
} from '../kit';
import { gold, scenery } from '../kit/shows';

/**
 * These ids link the motions to the nodes through compId, so each has to stay unique in this view.
 */
const [rays, won, ranked, cup, confetti] = [1, 2, 3, 4, 5];

/**
 * Won and ranked move alike because they are two titles for one place. The confetti drops from
 * -520 to 40 by 0.5, drifts on to 500 by 4, and fades from 3 onwards.
 */
const arrive = motion('arrive', {
  [won]: springFrom(2.2, 0.4),
  [ranked]: springFrom(2.2, 0.4),
  [cup]: springFrom(0, 0.5, 0.2),
  [confetti]: { y: keys(0, -520, 0.5, 40, 4, 500), alpha: keys(0, 1, 3, 1, 4, 0) },
});

/**
 * Both titles sit at 360, 260 and neither starts hidden, so code has to hide the one that does not
 * apply.
 */
export default (
  <View width={720} height={1280} animations={[arrive, turning(rays, 24)]}>
    <Mask alpha={0.8} />
    <Image skin="res/Image/CardFight/verdict.png" y={300} width={720} height={780} />
    <Piece compId={rays} kind="rays" x={360} y={470} width={760} height={760} {...centred} {...scenery} />
    <Image compId={cup} skin="res/Image/Match/champion.png" x={360} y={520} {...centred} />
    <Image var="rankName1" compId={won} skin="res/Image/Match/won.png" x={360} y={260} {...centred} />
    <Image var="rankName2" compId={ranked} skin="res/Image/Match/ranked.png" x={360} y={260} {...centred} />
    <Caption var="summary" y={706} width={720} height={56} fontSize={34} stroke={6} {...centredText} {...gold} />
    <AwardRow var="itemList" x={60} y={786} width={600} cellSize={116} space={16} align="center" />
    <GainButton var="closeBtn" label="确定" x={230} y={946} width={260} height={80} />
    <Image compId={confetti} skin="res/Image/WebCastActivity/confetti.png" {...scenery} />
  </View>
);
