import { Box, Caption, Image, LightText, Mask, Piece, RedDot, Rows, View, Window } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask var="bg_mask" />
    <Window title="选择章节" close="btn_close" height={940} y={170}>
      <Rows var="chapterList" x={10} y={12} width={620} height={808}>
        <Box width={620} height={190}>
          <Image name="cover" width={620} height={190} />
          <LightText name="txt_index" x={30} y={24} width={200} color="#ffe56d" bold />
          <Caption name="txt_name" x={28} y={60} width={300} fontSize={42} stroke={6} strokeColor="#35188f" />
          <Piece kind="star_on" x={26} y={124} width={44} height={44} />
          <LightText
            name="txt_curStar"
            x={70}
            y={124}
            width={42}
            height={44}
            align="right"
            valign="middle"
            fontSize={32}
            color="#ffe56d"
            bold
          />
          <LightText name="txt_allStar" x={114} y={126} width={70} height={44} valign="middle" />
          <RedDot name="redPoint" x={580} y={12} />
        </Box>
      </Rows>
    </Window>
  </View>
);
