/*
 * A small menu of buttons over a layer that covers the screen.
 */
import { Box, List, Piece, SmallButton, View } from '../kit';

/**
 * `closeMask` comes first, so it lies under the menu and gets the touches beside it. Two buttons
 * fill the list: 59 + 10 + 59 = 128.
 */
export default (
  <View width={720} height={1280}>
    <Box var="closeMask" width={720} height={1280} solid />
    <Box var="box_menu" width={216} height={164} solid>
      <Piece kind="card_dusk" var="img_bg" width={216} height={164} />
      <List var="btnList" x={18} y={18} width={180} height={128} repeatX={1} spaceY={10}>
        <SmallButton tone="grape" width={180} height={59} />
      </List>
    </Box>
  </View>
);
