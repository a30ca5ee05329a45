import { random, times } from '../../art/drawing';
import { living, Piece, swing, View } from '../kit';

const next = random('air');
const between = (least: number, most: number) => Math.round(least + next() * (most - least));

/** Specks of light that float about. */
const specks = times(18, i => ({ compId: i + 1, x: between(0, 700), y: between(60, 1100), size: between(8, 34) }));

const floating = specks.flatMap(({ compId, x, y }) => [
  swing(compId, 'x', x, x + between(-70, 70)),
  swing(compId, 'y', y, y - between(40, 160)),
  swing(compId, 'alpha', 0.05, 0.6, between(1, 3)),
]);

export default (
  <View width={720} height={1280} animations={[living('floating', ...floating)]}>
    {specks.map(({ compId, x, y, size }) => (
      <Piece kind="glow" compId={compId} x={x} y={y} width={size} height={size} alpha={0} blendMode="lighter" />
    ))}
  </View>
);
