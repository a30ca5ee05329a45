import { BattlePage, SkillBanner } from '../kit/battle';

export default (
  <BattlePage>
    <SkillBanner />
  </BattlePage>
);
