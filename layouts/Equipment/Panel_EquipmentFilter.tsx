import { Box, DarkRow, Image, LightNote, LightText, MainButton, Mask, Rows, SmallButton, View, Window } from '../kit';
import { PiecePower, WornPiece } from '../kit/equipment';

const row = { width: 600, height: 136 };

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window titleVar="title" close="btn_close" dark y={170} height={940}>
      <WornPiece x={72} y={56} />
      <LightNote var="wornTitle" x={132} y={22} fontSize={22} />
      <LightText var="wornName" x={132} y={56} fontSize={26} bold />
      <LightText var="wornPower" x={380} y={56} width={230} align="right" fontSize={26} bold color="#ffe184" />

      <Box var="shelf" x={20} y={116} width={row.width} height={700}>
        <Rows var="equipmentList" width={row.width} height={700} spaceY={10}>
          <DarkRow renderType="render" {...row}>
            <Box name="itemContainer" x={72} y={68} scaleX={0.88} scaleY={0.88}>
              <Box name="ClickMask" x={-65} y={-65} width={130} height={130} />
            </Box>
            <LightText name="txt_name" x={146} y={16} fontSize={28} bold />
            <LightNote text="等级" x={146} y={56} fontSize={22} />
            <LightText name="txt_levelLimit" x={200} y={56} fontSize={22} />
            <PiecePower name="power" x={146} y={86} fontSize={28} named={name => ({ name })} />
            <SmallButton name="btn_equip" label="佩戴" x={436} y={36} width={144} height={64} />
            <LightText name="txt_cannotTip" x={426} y={54} width={164} align="center" color="#ff8a9a" />
          </DarkRow>
        </Rows>
        <Image var="emptyCase" skin="res/Image/Equipment/emptyCase.png" x={150} y={24} width={300} height={210} />
        <LightNote
          var="txt_none"
          text="背包里没有这个部位的设备"
          y={256}
          width={row.width}
          align="center"
          fontSize={24}
        />
        <MainButton var="btnMarket" label="逛市场" x={185} y={318} />
      </Box>
    </Window>
  </View>
);
