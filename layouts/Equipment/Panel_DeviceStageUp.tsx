import { centred, Image, keys, LightText, living, Piece, swing, View } from '../kit';
import { Cheer, cheering, costCell, Workshop } from './parts/crafts';
import { arrowId, heading, MaxPanel, middleX, RaisePanel, slots, targetId } from './parts/software';

const level = 390;
const progressId = 3;

const idle = living(
  'living',
  swing(arrowId, 'x', middleX - 12, middleX, 10),
  swing(targetId, 'y', level + 4, level - 4, 4),
);
const cheer = cheering({ [progressId]: { scaleX: keys(0, 0, 0.35, 1), alpha: keys(0, 1, 1.1, 1, 1.35, 0) } }, 0.3);

export default (
  <View width={720} height={1280} animations={[idle, cheer]}>
    <Workshop room="res/Image/Crafts/serverRoom.jpg" bench="codingDesk" top={600} worker="programmer" at={[630, 290]} />
    <Piece kind="money" x={74} y={502} width={412} height={26} />
    <Image compId={progressId} skin="Crafts/progress.png" x={80} y={508} alpha={0} />
    <RaisePanel
      level={level}
      label="进阶"
      ranks={[<LightText name="TxtPre" {...heading(160)} />, <LightText name="TxtNext" {...heading(520)} />]}
    >
      {costCell(110, 10)}
    </RaisePanel>
    <MaxPanel level={level} ranks={<LightText name="TxtPre" {...heading(340)} />}>
      <Image skin="Crafts/topStage.png" x={360} y={1085} {...centred} />
    </MaxPanel>
    {slots}
    <Cheer words="stageUp" x={middleX} y={578} />
  </View>
);
