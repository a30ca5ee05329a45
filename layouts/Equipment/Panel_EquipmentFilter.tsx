import { Box, DarkRow, Image, LightNote, LightText, Mask, Rows, SmallButton, View, Window } from '../kit';
import { booth, NoPieces, pieceDetails, WornPiece } from './parts/pieces';

const row = { width: 600, height: 136 };

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window titleVar="title" close="btn_close" dark y={240} height={958} behind={booth}>
      <Image skin="Equipment/velvet.png" x={20} y={2} />
      <WornPiece x={88} y={60} />
      <LightNote var="wornTitle" x={160} y={24} fontSize={22} />
      <LightText var="wornName" x={160} y={58} fontSize={28} bold />
      <LightText var="wornPower" x={360} y={58} width={236} align="right" fontSize={28} bold color="#ffe184" />

      <Box var="shelf" x={20} y={130} width={row.width} height={700}>
        <Rows var="equipmentList" width={row.width} height={700} spaceY={10}>
          <DarkRow {...row}>
            {pieceDetails(<Box name="ClickMask" x={-65} y={-65} width={130} height={130} />)}
            <SmallButton name="btn_equip" label="穿戴" x={436} y={36} width={144} height={64} />
            <LightText name="txt_cannotTip" x={426} y={54} width={164} align="center" color="#ff8a9a" />
          </DarkRow>
        </Rows>
        <NoPieces text="背包里没有这个部位的设备" />
      </Box>
    </Window>
  </View>
);
