import { AwardsPage, RichText } from '../kit';

export default (
  <AwardsPage>
    <RichText var="liveDetail1" y={182} width={720} align="center" stroke={4} strokeColor="#5a2fc0" />
  </AwardsPage>
);
