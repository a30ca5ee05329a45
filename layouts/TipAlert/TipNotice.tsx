import { Box, Image, Label, Panel, RichText, View } from '../kit';

export default (
  <View width={520} height={230} mouseThrough>
    {/* Below the icons of the city, and the face of a streamer. */}
    <Box y={170} width={520} height={60}>
      <Image var="bg_img" width={520} height={60} />
      <Panel var="panelCon" x={66} y={17} width={430} height={36} hScrollBarSkin="" mouseEnabled={false}>
        <RichText var="htmlTxt" />
      </Panel>
      <Label var="lab_msg" x={66} y={16} mouseEnabled={false} />
    </Box>
  </View>
);
