import { colour } from '../../art/palette';
import { Badge, Box, Card, Image, List, Mask, Note, Piece, Rows, SmallButton, Text, View, Window } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="主播羁绊" close="btnClose">
      <Rows var="fettersList" x={10} y={6} width={620} height={850}>
        <Card width={620} height={200}>
          <List name="anchorList" x={14} y={26} width={408} height={160} repeatY={1} hScrollBarSkin="">
            <Box width={136} height={160}>
              <Image name="anchorBg" x={12} width={112} height={112} />
              <Image name="anchorImage" x={20} y={8} width={96} height={96} />
              <Note name="anchorName" y={120} width={136} align="center" color={colour.ink} />
              <Piece kind="tick" name="alreadyActivation" x={90} width={40} height={40} />
            </Box>
          </List>
          <Piece kind="panel" x={434} y={20} width={168} height={94} />
          <Text name="attrName" x={450} y={34} leading={10} />
          <Text name="attrValue" x={506} y={34} width={80} leading={10} align="right" color={colour.grape} bold />
          <SmallButton name="activationBtn" label="激活" gray x={452} y={124} />
          <Badge name="alreadyActivation" text="已激活" x={452} y={124} width={132} height={56} />
        </Card>
      </Rows>
    </Window>
  </View>
);
