/*
 * Shows the banquet's log as a list of rich text lines, with a picture and a few words for a log
 * without entries.
 */
import { Image, ListRow, Mask, RichText, Rows, View, Window } from '../kit';
import { Vacant } from '../kit/banquets';

/**
 * The row's parts have a `name`, as the row is repeated. A row takes 92 + 8 = 100, so seven whole
 * rows fit in 740. `Vacant` starts at the top of the list's own area and is drawn over it.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="宴会记录" close="btn_close" y={200} height={860}>
      <Rows var="logList" width={640} height={740} spaceY={8}>
        <ListRow width={640} height={92}>
          <Image name="img_toast" skin="Banquet/toast.png" x={20} y={14} width={64} height={64} />
          <RichText
            name="txt_log"
            x={98}
            width={524}
            height={92}
            valign="middle"
            fontSize={24}
            color="#2a3258"
            leading={2}
            wordWrap
          />
        </ListRow>
      </Rows>
      <Vacant picture="res/Image/Banquet/emptyTable.png" text="还没有人在这里达成合作" y={0} />
    </Window>
  </View>
);
