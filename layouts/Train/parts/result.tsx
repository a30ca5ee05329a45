import { stageLine } from '../../../art/pictures/Train/graduation';
import {
  Box,
  Caption,
  Confetti,
  DarkCard,
  Image,
  motion,
  Piece,
  popping,
  Rows,
  Skeleton,
  springFrom,
  turning,
  View,
} from '../../kit';
import { CardName, Cutout, Face, PostTag } from '../../kit/staff';
import { ManageLevel } from './pieces';

const row = { width: 640, height: 132 };
const gap = 10;

interface ResultProps {
  /** How many cheer on the stage, and how large. */
  figures: number;
  scale: number;
  /** The edge of the stage. */
  stageY: number;
  rows: number;
}

/** Graduates on a stage, and below it what they have reached. */
export const Result = ({ figures, scale, stageY, rows }: ResultProps) => {
  const height = 190 * scale;
  const titleY = stageY - height - 50;
  return (
    <View
      width={720}
      height={1280}
      animations={[turning(1, 24), motion('arrive', { 2: springFrom(2.2, 0.45) }), popping]}
    >
      <Image skin="res/Image/Train/assembly.jpg" y={stageY - stageLine} solid />
      <Piece
        kind="rays"
        compId={1}
        x={360}
        y={stageY - height / 2}
        width={760}
        height={760}
        anchorX={0.5}
        anchorY={0.5}
      />
      <Cutout y={stageY - height - 60} width={720} height={height + 80}>
        <Box var="graduates" x={40} y={270 * scale + 60} width={640}>
          {Array.from({ length: figures }, () => (
            <Skeleton scaleX={scale} scaleY={scale} />
          ))}
        </Box>
      </Cutout>
      <Image skin="res/Image/Train/complete.png" compId={2} x={360} y={titleY} anchorX={0.5} anchorY={0.5} />
      {rows === 1 && <Image skin="res/Image/Rank/admirers.png" y={980} />}
      <Image skin="res/Image/Train/stage.png" x={20} y={stageY} width={680} height={90} />
      <Rows var="trainList" x={40} y={stageY + 66} width={row.width} height={rows * (row.height + gap)} spaceY={gap}>
        <DarkCard {...row}>
          <Face head="imgIcon" x={18} y={14} width={104} />
          <CardName var="textName" x={138} y={24} width={150} />
          <PostTag x={136} y={72} />
          <ManageLevel x={296} y={32} width={320} />
        </DarkCard>
      </Rows>
      <Caption text="点击任意位置继续" y={1190} width={720} align="center" />
      <Confetti />
    </View>
  );
};
