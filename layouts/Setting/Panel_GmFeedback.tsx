import { Box, List, MainButton, Mask, Piece, Popup, Text, TextInput, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="意见反馈" close="btn_close" scene="res/Image/Setting/readers.png" width={640} height={846}>
      <List var="list" x={16} y={232} width={560} height={60} repeatX={3} repeatY={1} spaceX={10}>
        <Box width={180} height={60}>
          <Box name="m2" width={60} height={60}>
            <Piece kind="check_off" x={8} y={8} width={44} height={44} />
          </Box>
          <Piece name="m1" kind="check_on" x={8} y={8} width={44} height={44} mouseEnabled={false} />
          <Text name="t1" x={60} width={120} height={60} valign="middle" fontSize={26} />
        </Box>
      </List>
      <Piece kind="panel" x={16} y={306} width={560} height={340} />
      <TextInput
        var="inputTxt"
        x={36}
        y={324}
        width={520}
        height={304}
        fontSize={26}
        color="#4a2c6d"
        multiline
        wordWrap
        leading={8}
        maxLength={300}
        prompt="写下你的想法，我们会认真阅读"
      />
      <MainButton var="btnOk" label="提交" x={181} y={668} />
    </Popup>
  </View>
);
