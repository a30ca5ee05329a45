import { AwardsPage, RichText } from '../kit';

export default (
  <AwardsPage>
    <RichText var="liveDetail1" y={176} width={720} align="center" />
  </AwardsPage>
);
