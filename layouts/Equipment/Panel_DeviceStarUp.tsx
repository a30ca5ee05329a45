import { Box, Caption, centred, Image, keys, LightText, living, Piece, swing, View } from '../kit';
import { Cheer, cheering, costCell, gold, rimmed, Workshop } from './parts/crafts';
import { arrowId, MaxPanel, middleX, RaisePanel, slots, targetId, wornX } from './parts/software';

const level = 440;
const starId = 3;

const idle = living('living', swing(arrowId, 'alpha', 0.5, 1, 8), swing(targetId, 'y', level + 7, level - 7, 4));
const fall = { x: keys(0, 560, 0.35, wornX), y: keys(0, 230, 0.35, level), rotation: keys(0, 0, 0.35, -360) };
const cheer = cheering({ [starId]: { ...fall, alpha: keys(0, 1, 0.35, 1, 0.5, 0) } }, 0.3);

/** The stars of a piece around x, and the extra attributes that they bring. */
const rank = (x: number, stars: string, extras: string) => [
  <Box name={stars} x={x - 136} y={20}>
    {[0, 1, 2].map(i => [
      <Piece kind="star_off" x={i * 36} width={38} height={38} alpha={0.35} />,
      <Piece kind="star_on" name={`ImgStar${i + 1}`} x={i * 36} width={38} height={38} />,
    ])}
  </Box>,
  <LightText name={extras} x={x - 14} y={27} color={gold} bold />,
];

const projector = (x: number) => <Image skin="res/Image/Crafts/projector.png" x={x - 120} y={354} />;

export default (
  <View width={720} height={1280} animations={[idle, cheer]}>
    <Workshop room="res/Image/Crafts/observatory.jpg" bench="starDesk" top={600} worker="stargazer" at={[622, 290]} />
    <RaisePanel
      level={level}
      label="升星"
      stand={projector}
      ranks={[rank(160, 'StarPre', 'txtExtAttrPre'), rank(520, 'StarNext', 'txtExtAttrNext')]}
    >
      {costCell(110, 10, '1')}
      {costCell(236, 10, '2')}
    </RaisePanel>
    <MaxPanel level={level} stand={projector} ranks={rank(340, 'StarPre', 'txtExtAttr')}>
      <Image name="ImgStarMax" skin="Crafts/topStar.png" x={360} y={1085} {...centred} />
      <Caption name="TxtEquipTip" {...rimmed} y={1067} width={720} align="center" fontSize={30} />
    </MaxPanel>
    {slots}
    <Piece kind="star_on" compId={starId} width={110} height={110} {...centred} alpha={0} />
    <Cheer words="starUp" x={middleX} y={566} />
  </View>
);
