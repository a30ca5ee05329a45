import { Box, Image, Mask, Note, Piece, RedDot, Rows, SmallButton, Text, View, Window } from '../kit';
import { wine } from '../kit/soulMates';

const row = { width: 640, height: 170 };

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="赠送礼物" close="BtnClose" y={220} height={830}>
      <Rows var="giftList" width={640} height={710} spaceY={8}>
        <Box {...row}>
          <Piece kind="card_on" name="bg0" {...row} />
          <Piece kind="card_gold" name="bg1" {...row} />
          <Box name="ItemNode" x={14} y={18} />
          <Text name="TextName" x={156} y={18} width={170} fontSize={28} bold />
          <Image skin="SoulMate/heart.png" x={330} y={20} width={35} height={32} />
          <Text name="TextFavor" x={370} y={20} width={90} fontSize={26} color={wine} bold />
          <Note name="TextDes" x={156} y={62} width={310} height={90} wordWrap />
          <Note text="拥有" x={510} y={22} fontSize={22} />
          <Text name="TextState" x={562} y={20} width={70} bold />
          <SmallButton name="btn" x={488} y={58} />
          <RedDot name="ImgRedPoint" x={598} y={54} />
          <Box name="restTimesBox" x={492} y={122}>
            <Note text="剩余次数" />
            <Text name="textRestTimes" x={88} width={50} fontSize={20} bold />
          </Box>
        </Box>
      </Rows>
    </Window>
  </View>
);
