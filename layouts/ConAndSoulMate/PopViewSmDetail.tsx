import {
  Box,
  Card,
  GainButton,
  Image,
  MainButton,
  Mask,
  Piece,
  RedDot,
  RichText,
  Rows,
  Text,
  Title,
  View,
  Window,
} from '../kit';
import { wine } from '../kit/soulMates';

const button = { x: 480, y: 80, width: 144, height: 62 };

const story = (
  <Card width={640} height={166}>
    <Image var="ImageIcon" x={14} y={13} width={236} height={136} />
    <Text var="TextName" x={268} y={16} width={350} fontSize={30} bold />
    <Box var="AwardNode" x={268} y={68}>
      <Box name="AwardFabItem" width={78} height={78}>
        <Piece name="ImgGot" kind="tick" x={36} y={-6} width={46} height={46} mouseEnabled={false} />
      </Box>
    </Box>
    <MainButton var="BtnStart" label="阅读" {...button} />
    <GainButton var="BtnGetAward" label="领取" {...button} visible={false} />
    <RedDot var="ImgRedPoint" x={602} y={74} />
    <Box var="NodeLock" visible={false}>
      <Image skin="SoulMate/veil.png" x={14} y={13} width={236} height={136} />
      <Piece kind="lock" x={102} y={50} width={60} height={60} />
      <Text var="Text" x={430} y={96} width={190} align="right" fontSize={22} color={wine} />
    </Box>
  </Card>
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="知己故事" close="BtnClose" y={100} height={1100}>
      <Image skin="res/Image/SoulMate/qw_bg002.jpg" width={640} height={400}>
        <Piece kind="card" width={640} height={400} renderType="mask" />
      </Image>
      <Box x={20} y={36} rotation={-3}>
        <Image var="smIcon" x={6} y={6} width={258} height={327} />
        <Image skin="res/Image/SoulMate/cardFrame.png" x={-17} y={-17} width={304} height={373} />
      </Box>
      <Text var="TextName" x={330} y={24} width={280} fontSize={42} color={wine} bold />
      {['TextAge', 'TextBirth', 'TextHeight', 'TextWeight'].map((name, i) => (
        <RichText var={name} x={332} y={88 + i * 36} width={280} height={30} />
      ))}
      <Text var="TextDes" x={332} y={246} width={286} height={130} fontSize={22} leading={8} wordWrap />
      <Title text="我们的故事" x={110} y={408} />
      <Rows var="ListStory" y={462} width={640} height={518} spaceY={8}>
        {story}
      </Rows>
    </Window>
  </View>
);
