/*
 * Shows the latest message in a strip above the bottom bar. The text takes no mouse, so taps on it
 * reach the strip.
 */
import { Box, Button, Image, RichText, View } from '../kit';

/**
 * Both arrows share this place and bigOpen starts hidden; show one at a time.
 */
const arrow = { x: 660, width: 60, height: 48 };

export default (
  <View width={720} height={1280} mouseThrough>
    {/* The icons of the bottom bar reach above it. */}
    <Box y={-12}>
      <Box var="ChatBar" y={1086} width={720} height={96}>
        <Image var="bgOpen" skin="Chat/strip.png" sizeGrid="18,18,18,18" x={4} width={712} height={96} solid />
        <Box var="maskRect" x={8} mouseEnabled={false} overlaps>
          <RichText var="latestMsg" y={4} fontSize={24} color="#ffffff" leading={5} />
        </Box>
        <Button var="smallClose" skin="Chat/fold.png" {...arrow} y={-2} />
        <Button var="bigOpen" skin="Chat/unfold.png" {...arrow} y={-4} visible={false} />
      </Box>
    </Box>
  </View>
);
