import { Box, Button, Caption, Image, List, Sprite, Text, View } from '../kit';

/** A page of the weekend's activities: awards for days with a visit. */
export default (
  <View width={720} height={1280}>
    <Image skin="res/Image/Activity/event_bg_zmhd.png" x={40} y={210} />
    <Image skin="res/Image/Activity/event_txt_ldhl.png" x={70} y={250} />
    <Image skin="res/Image/Activity/event_bg_miao.png" x={400} y={360} />
    <Image skin="res/Image/Activity/event_txt_hlfl.png" x={70} y={350} />
    <Image skin="Activity/event_list_under.png" sizeGrid="26,28,30,28" x={40} y={580} width={640} height={600} />
    <Caption var="TxtTime" text="8月16日00:00 - 8月24日23:59" x={70} y={490} width={560} />
    <List var="ListItems" x={55} y={604} width={610} height={552} repeatX={1} spaceX={12} spaceY={18}>
      <Box renderType="render" width={610} height={172}>
        <Image name="Bg" skin="Activity/event_list_under.png" sizeGrid="26,28,30,28" width={610} height={172} />
        <Button
          name="BtnBuy"
          skin="Common/btn_002.png"
          sizeGrid="38,60,38,60"
          label="领 取"
          x={436}
          y={72}
          width={150}
          height={64}
        >
          <Image name="ImgRedPoint" skin="Common/common_042.png" x={128} y={-4} />
        </Button>
        <Sprite name="Item" x={26} y={64} scaleX={0.7} scaleY={0.7} />
        <Text name="TxtWord" text="第一天登录" x={30} y={16} width={380} fontSize={26} bold />
      </Box>
    </List>
  </View>
);
