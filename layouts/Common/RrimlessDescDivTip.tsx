/*
 * Shows a titled description in a scrolling panel, as plain or as rich text.
 */
import { Box, Caption, Label, Mask, Panel, Piece, RichText, RoundButton, View } from '../kit';

/**
 * Both texts share this style and the same corner of the panel, so fill just one. A width of 540
 * leaves 16 of the panel's 556 for the scroll bar.
 */
const text = { width: 540, wordWrap: true, leading: 12, fontSize: 24, color: '#ffffff' } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Box name="frame" x={360} y={630} width={620} height={640} anchorX={0.5} anchorY={0.5} solid>
      <Piece kind="card_dusk" width={620} height={640} />
      <Caption var="titleTxt" y={24} width={620} align="center" fontSize={30} />
      <Piece kind="line" x={60} y={76} width={500} />
      <Panel var="panel" x={36} y={100} width={556} height={510} vScrollBarSkin="Common/scroll.png">
        <Label var="descTxt" {...text} />
        <RichText var="descHTMLTxt" {...text} />
      </Panel>
      <RoundButton var="closeBtn" x={574} y={-20} />
    </Box>
  </View>
);
