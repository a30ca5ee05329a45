import { GoldText } from '../kit';
import { FashionShow } from '../kit/wishes';

const value = { x: 200, width: 180, align: 'right', valign: 'middle' } as const;

export default (
  <FashionShow
    title="res/Image/SoulMate/jhxsz.png"
    rowHeight={55}
    charm={<GoldText var="textCharm" height={48} fontSize={36} {...value} />}
    values={<GoldText name="textNum" height={55} fontSize={28} {...value} />}
  />
);
