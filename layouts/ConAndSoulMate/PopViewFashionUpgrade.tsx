import { Image, LightText } from '../kit';
import { FashionShow } from '../kit/wishes';

const value = { width: 100, height: 45, valign: 'middle', fontSize: 28 } as const;

const change = (before: object, after: object) => [
  <LightText x={110} align="right" {...value} {...before} />,
  <Image skin="SoulMate/arrow.png" x={228} y={10} width={44} height={26} />,
  <LightText x={290} color="#4af48a" bold {...value} {...after} />,
];

export default (
  <FashionShow
    title="res/Image/SoulMate/sxcg.png"
    rowHeight={45}
    charm={change({ var: 'textBeforeCharm' }, { var: 'textAfterCharm' })}
    values={change({ name: 'textBeforeNum' }, { name: 'textAfterNum' })}
  />
);
