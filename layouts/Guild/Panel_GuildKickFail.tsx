import {
  Box,
  centred,
  DarkCard,
  Image,
  keys,
  LightNote,
  LightText,
  List,
  Mask,
  motion,
  OtherButton,
  View,
} from '../kit';

const title = 1;

const arriving = motion('arriving', { [title]: { y: keys(0, 40, 0.3, 200), rotation: keys(0, 0, 0.5, 0, 0.7, 4) } });

export default (
  <View width={720} height={1280} animations={[arriving]}>
    <Mask var="clickArea" alpha={0.95} />
    <Box mouseEnabled={false}>
      <Image skin="res/Image/GuildKick/beatenGlove.png" x={50} y={280} width={620} height={480} />
      <Image compId={title} skin="res/Image/GuildKick/defeat.png" x={360} y={200} {...centred} />
      <LightNote text="对手有点强，提升人气再来！" y={782} width={720} align="center" fontSize={28} />
      <DarkCard x={135} y={846} width={450} height={182}>
        <LightText text={'安慰\n奖励'} x={36} y={50} fontSize={32} leading={12} bold />
      </DarkCard>
    </Box>
    <List var="itemList" x={270} y={872} width={280} height={130} repeatY={1} spaceX={16} hScrollBarSkin="">
      <Box width={130} height={130} />
    </List>
    <OtherButton var="clickArea1" label="返回" x={230} y={1070} width={260} height={80} />
  </View>
);
