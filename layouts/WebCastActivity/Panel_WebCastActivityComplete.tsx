import {
  AwardRow,
  Box,
  Caption,
  centred,
  Frame,
  Image,
  living,
  MainButton,
  Mask,
  motion,
  OtherButton,
  Piece,
  rim,
  swing,
  Title,
  View,
} from '../kit';
import { scenery } from '../kit/shows';

const [grade, rays, confetti] = [1, 2, 3];

type Keys = Parameters<typeof motion>[1][number][string];
const slam: Keys = [
  [0, 3],
  [0.25, 3, 'backOut'],
  [0.6, 1],
];
const appear = (at: number): Keys => [
  [0, 0],
  [at, 0],
  [at + 0.15, 1],
];
const spread: Keys = [
  [0, 0.2],
  [0.45, 0.2, 'quintOut'],
  [1.2, 1],
];

/** The grade slams down, and confetti flies from under it. */
const arrive = motion('arrive', {
  [grade]: { scaleX: slam, scaleY: slam, alpha: appear(0.25) },
  [confetti]: { scaleX: spread, scaleY: spread, alpha: appear(0.45) },
});

const Awards = ({ number, listVar, title }: { number: number; listVar: string; title: string }) => (
  <Box var={`typeLayer${number}`} y={530}>
    <Title text={title} x={110} />
    <AwardRow var={listVar} x={32} y={62} width={576} cellSize={104} space={12} align="center" />
  </Box>
);

export default (
  <View width={720} height={1280} animations={[arrive, living('living', swing(rays, 'rotation', 0, 60))]}>
    <Mask alpha={0.8} />
    <Frame x={40} y={190} width={640} height={860}>
      <Piece compId={rays} kind="rays" x={320} y={130} width={760} height={760} {...centred} {...scenery} />
      <Image
        var="confetti"
        compId={confetti}
        skin="res/Image/WebCastActivity/confetti.png"
        x={320}
        y={110}
        {...centred}
        {...scenery}
      />
      <Piece kind="popup" y={270} width={640} height={580} />
      <Image var="liveType" x={26} y={336} width={588} height={172} />
      <Piece kind="ribbon_rose" x={110} y={244} width={420} height={80} />
      <Caption text="直播结束" x={320} y={276} fontSize={34} strokeColor={rim('rose')} {...centred} />
      <Image var="liveLevel" compId={grade} x={320} y={96} width={400} height={300} {...centred} />
      <Awards number={1} listVar="awardList" title="本场奖励" />
      <Awards number={2} listVar="awardList1" title="组队奖励" />
      <OtherButton var="btnCancel" label="返回直播间" x={44} y={732} width={260} height={78} />
      <MainButton var="btnContinue" label="再来一场" x={336} y={732} width={260} height={78} />
    </Frame>
  </View>
);
