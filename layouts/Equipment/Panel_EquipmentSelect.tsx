import { Badge, Box, MainButton, Mask, OtherButton, Piece, Rows, View, Window } from '../kit';
import { booth, NoPieces, pieceDetails } from './parts/pieces';

const row = { width: 600, height: 136 };
const tick = { x: 516, y: 40, width: 56, height: 56 };

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="选择材料" close="btn_close" dark y={300} height={940} behind={booth}>
      <Box var="shelf" x={20} y={10} width={row.width} height={806}>
        <Rows var="equipmentList" width={row.width} height={720} spaceY={10}>
          <Box {...row}>
            <Piece kind="row_dark" name="img_bg" {...row} />
            {pieceDetails()}
            <Badge name="wornMark" text="穿戴中" x={392} y={50} width={104} height={36} />
            <Piece kind="check_off" {...tick} />
            <Piece kind="check_on" name="img_selected" {...tick} />
          </Box>
        </Rows>
        <Box var="actions" y={720} width={row.width} height={86}>
          <OtherButton var="btnToMarket" label="逛市场" x={40} y={10} />
          <MainButton var="btn_confirm" label="确定" x={330} y={10} />
        </Box>
        <NoPieces text="没有可作为材料的设备" />
      </Box>
    </Window>
  </View>
);
