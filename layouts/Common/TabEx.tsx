import { ScrollTabs, View } from '../kit';

export default (
  <View width={540} height={60}>
    {ScrollTabs({}).child}
  </View>
);
