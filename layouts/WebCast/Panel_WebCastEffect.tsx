import { View } from '../kit';

/** It lies over every screen for good, so no tap may stop at it. */
export default <View width={720} height={1280} mouseEnabled={false} />;
