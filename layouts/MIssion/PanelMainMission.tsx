/*
 * Lays out the main mission window, from the name and target on the road down to the description,
 * the rewards and one button.
 */
import { colour, gloss } from '../../art/palette';
import { AwardRow, Caption, MainButton, Mask, Piece, Text, Title, View, Window } from '../kit';
import { Road } from './parts/road';

/**
 * `TextTarget` repeats the rectangle of the plate before it, so the two must be moved together,
 * and the caption has to stay second to be seen. Description, rewards and button share the centre
 * line x 320, as in 185 + 270 / 2.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="主线任务" close="closeBtn" y={230} height={800}>
      <Road x={10} y={6} />
      <Caption var="TextName" x={34} y={40} width={400} fontSize={38} stroke={7} strokeColor="#35188f" />
      <Piece kind="money" x={34} y={108} width={280} height={46} />
      <Caption
        var="TextTarget"
        x={34}
        y={108}
        width={280}
        height={46}
        align="center"
        valign="middle"
        color={gloss.gold[0]}
      />
      <Text
        var="TextDesc"
        x={20}
        y={300}
        width={600}
        height={60}
        align="center"
        valign="middle"
        fontSize={26}
        wordWrap
      />
      <Title text="任务奖励" x={110} y={372} />
      <AwardRow var="list" x={20} y={436} width={600} cellSize={124} space={14} align="center" />
      <MainButton
        var="btn1"
        tone="sky"
        label="前往"
        x={185}
        y={590}
        width={270}
        height={78}
        labelStrokeColor={colour.ink}
      />
    </Window>
  </View>
);
