import { View } from '../kit';
import { ComboCard } from '../kit/live';

/** So far only the card that the team show copies. */
export default (
  <View width={720} height={1280}>
    <ComboCard />
  </View>
);
