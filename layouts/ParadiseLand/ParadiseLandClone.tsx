import { islandFrame } from '../../art/pictures/ParadiseLand/lands';
import { deckHeight, shipFrame } from '../../art/pictures/ParadiseLand/ships';
import {
  Box,
  Caption,
  centred,
  centredText,
  GoldText,
  Image,
  Label,
  LightText,
  List,
  OtherButton,
  Sprite,
  View,
} from '../kit';

/** Never shown itself: the sea copies its parts. */
export default (
  <View width={720} height={1280}>
    <Sprite name="landItem" x={360} y={440}>
      <Image name="img_island" {...islandFrame} />
      <Sprite name="shipNode0" x={-210} y={108} mouseEnabled={false}>
        <Image name="img_ship" skin="ParadiseLand/dinghy.png" anchorX={0.5} anchorY={0.7} />
        <Caption name="txt_name" text="迎宾船" x={-50} y={24} width={100} align="center" fontSize={20} />
      </Sprite>
    </Sprite>

    <Sprite name="landInfoItem" x={360} y={234} mouseThrough>
      <Image name="img_card" skin="ParadiseLand/bossCard.png" x={-210} y={-170} />
      <Image name="img_head" x={-191} y={-153} width={86} height={86} />
      <Image name="img_idle" skin="ParadiseLand/free.png" x={-196} y={-68} />
      <Caption
        name="txt_leftTime"
        x={-202}
        y={-66}
        width={108}
        align="center"
        fontSize={22}
        color="#ff9cb0"
        visible={false}
      />
      <LightText name="txt_name" x={-88} y={-158} width={190} fontSize={28} bold />
      <GoldText name="txt_level" x={102} y={-154} width={92} align="right" />
      <List name="awardList" x={-90} y={-98} width={206} height={52} repeatX={4} repeatY={1} spaceX={1}>
        <Box width={50} height={52} />
      </List>
      <OtherButton name="btn_scan" label="奖励" x={120} y={-100} width={76} height={56} labelSize={22} />
    </Sprite>

    <Sprite name="shipItem" x={360} y={860}>
      <Sprite name="shipNode">
        <Image name="img_ship" {...shipFrame} />
        <Sprite name="roleNode" y={-deckHeight} />
      </Sprite>
    </Sprite>

    <Image name="collectItem" skin="ParadiseLand/island_buff.png" x={360} y={1100} {...centred}>
      <Label
        text="海上餐厅"
        width={220}
        height={36}
        {...centredText}
        fontSize={20}
        color="#ffffff"
        stroke={2}
        strokeColor="#162a47"
      />
    </Image>
  </View>
);
