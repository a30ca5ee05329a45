import { View } from '../kit';
import { SkillBanner } from '../kit/battle';

export default (
  <View width={720} height={1280}>
    <SkillBanner />
  </View>
);
