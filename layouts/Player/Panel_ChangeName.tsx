/*
 * Shows a popup with one field for a new nickname, a note on its rules and a confirm button.
 */
import { Input, MainButton, Mask, Note, Popup, View } from '../kit';

/**
 * The field's maxLength and the wording of the note state the same limit of six characters, so
 * they must change together.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="修改昵称" close="closeButton" scene="res/Image/Role/newName.png" height={570}>
      <Input
        var="nameTextInput"
        x={66}
        y={222}
        width={400}
        height={72}
        fontSize={30}
        align="center"
        maxLength={6}
        prompt="新的昵称"
      />
      <Note text="最多六个字，改名卡用掉后不退还" y={312} width={532} align="center" />
      <MainButton var="OKButton" label="确定" x={151} y={376} />
    </Popup>
  </View>
);
