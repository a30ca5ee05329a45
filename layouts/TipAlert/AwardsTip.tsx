import { AwardsPage, Caption } from '../kit';

export default (
  <AwardsPage>
    <Caption var="oldCardTip" text="已拥有的朋友转换成了碎片" y={182} width={720} align="center" color="#ffd76a" />
  </AwardsPage>
);
