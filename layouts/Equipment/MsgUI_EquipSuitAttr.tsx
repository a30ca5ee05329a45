import { Box, Image, List, Mask, Note, Paper, Piece, RichText, Section, skin, Text, View, Window } from '../kit';

const parts = [1, 2, 3, 4, 5];
const middleOf = (part: number) => part * 120 - 50;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="设备套装" close="BtnClose" y={180} height={900}>
      <Box var="SuitAttr" x={10} y={10} width={620} height={270}>
        <Image skin="res/Image/Equipment/showcase.png" width={620} height={270} />
        {parts.map(part => [
          <Image name={`ImgPart${part}`} x={middleOf(part) - 52} y={66} width={104} height={104} />,
          <Piece kind="card" name={`Plate${part}`} x={middleOf(part) - 58} y={204} width={116} height={50} />,
          <Text
            name={`TxtPart${part}`}
            x={middleOf(part) - 58}
            y={204}
            width={116}
            height={48}
            align="center"
            valign="middle"
            fontSize={20}
            bold
          />,
        ])}
      </Box>

      <Section text="套装" x={10} y={296} width={236} />
      <List var="ListSuitName" x={10} y={342} width={236} height={290} repeatX={1} vScrollBarSkin="" spaceY={10}>
        <Box width={236} height={76}>
          <Image
            name="Bg"
            skin="Equipment/equip_btn_01_1.png"
            sizeGrid={skin('segment_off').sizeGrid}
            width={236}
            height={76}
          />
          <Text name="TxtName" width={236} height={74} align="center" valign="middle" bold />
        </Box>
      </List>
      <Note text="同时穿戴多件同阶的红色星级设备，即可点亮套装属性。" x={18} y={650} width={220} wordWrap />

      <Section text="套装属性" x={262} y={296} width={368} />
      <Paper x={262} y={342} width={368} height={428} />
      <List var="ListSuitAttr" x={274} y={354} width={344} height={404} repeatX={1} vScrollBarSkin="" spaceY={5}>
        <Box width={344} height={53}>
          <Piece kind="card_mist" name="Plate" width={344} height={53} />
          <RichText name="TxtAttr" x={24} y={14} width={270} fontSize={22} />
          <Piece kind="lock" name="Mark" x={298} y={10} width={32} height={32} />
        </Box>
      </List>
    </Window>
  </View>
);
