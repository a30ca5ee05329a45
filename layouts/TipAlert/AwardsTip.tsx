import { AwardsPage, Caption } from '../kit';

export default (
  <AwardsPage>
    <Caption var="oldCardTip" text="已拥有的主播转换成了道具" y={182} width={720} align="center" color="#ffd76a" />
  </AwardsPage>
);
