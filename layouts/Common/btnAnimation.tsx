import { Button, type KeyFrame, View } from '../kit';

const sizes = [1, 0.9, 1];
const shrinking = (key: string): KeyFrame[] =>
  sizes.map((value, i) => ({ index: i * 3, value, tween: true, tweenMethod: 'linearNone', target: 3, key }));

/** A button that gives way when it is pressed. */
export default (
  <View
    animations={[
      {
        name: 'ani1',
        id: 1,
        frameRate: 24,
        action: 0,
        nodes: [{ target: 3, keyframes: { scaleX: shrinking('scaleX'), scaleY: shrinking('scaleY') } }],
      },
    ]}
  >
    <Button compId={3} stateNum={1} skin="Common/btn_blue.png" label="label" />
  </View>
);
