import {
  AwardRow,
  Box,
  Caption,
  centred,
  GoldText,
  Image,
  LightNote,
  MainButton,
  Mask,
  OtherButton,
  Piece,
  turning,
  View,
} from '../kit';

const back = { label: '返回', x: 70, y: 700, width: 260, height: 80 };
const onward = { ...back, x: 360, width: 290, labelSize: 32 };

export default (
  <View width={720} height={1280} animations={[turning(1, 16)]}>
    <Mask var="Bg" alpha={0.94} />
    <Box name="box_content" y={300} width={720} height={800} mouseThrough>
      <Box mouseEnabled={false}>
        <Piece compId={1} kind="rays" x={360} y={210} width={700} height={700} {...centred} />
        <Box var="NodeAnimBg" y={36} />
        <Image skin="res/Image/Order/delivery.png" y={-10} width={720} height={480} />
        <Box var="ItemShow" x={360} y={204} width={340} height={340} {...centred}>
          <Image var="ImgProduct" width={340} height={340} />
        </Box>
        <Image var="ImgCpmplete" skin="res/Image/Order/ddwc.png" x={360} y={-49} {...centred} />
        <Piece kind="tip" y={478} width={720} height={150} />
        <Caption var="TxtName" y={398} width={720} align="center" fontSize={34} strokeColor="#35188f" />
        <LightNote
          var="TxtNextPowerWord"
          text="下一单推荐实力"
          x={200}
          y={652}
          width={200}
          align="right"
          fontSize={24}
        />
        <GoldText var="TxtNextOrderPower" x={412} y={648} width={200} fontSize={30} />
      </Box>
      <AwardRow var="ListAwards" x={80} y={494} cellSize={118} space={24} align="center" />
      <OtherButton var="BtnBack" {...back} />
      <MainButton var="BtnContinue" {...onward} label="继续挑战" />
      <OtherButton var="BtnNextDayOrderBack" {...back} visible={false} />
      <MainButton var="BtnNextDayOrder" {...onward} label="继续生产" visible={false} />
    </Box>
  </View>
);
