import {
  Box,
  Caption,
  centredText,
  Image,
  living,
  MainButton,
  Mask,
  motion,
  Note,
  Piece,
  Skeleton,
  SmallButton,
  springFrom,
  swing,
  View,
  Window,
} from '../kit';

const moving = { ship: 1, mate: 2 };
const vehicle = { y: 300, width: 350, height: 290, visible: false };

export default (
  <View
    width={720}
    height={1280}
    animations={[
      living('living', swing(moving.ship, 'y', 14, 22, 4)),
      motion('stepping', { [moving.mate]: springFrom(0.7, 0.35) }),
    ]}
  >
    <Mask />
    <Window title="赴宴方案" close="btn_close" y={190} width={700} height={876}>
      <Image var="img_selectBg" width={660} height={600} />
      <Box var="box_carSelect" {...vehicle}>
        <Image var="img_carSelect" skin="Banquet/noCar.png" x={14} y={20} width={320} height={170} />
        <Image var="img_car" x={6} y={30} width={350} height={187} />
        <Piece kind="pill_night" x={84} y={230} width={180} height={44} />
        <Caption text="当前座驾" x={84} y={230} width={180} height={44} {...centredText} />
      </Box>
      <Box var="box_shipSelect" {...vehicle}>
        <Image var="img_shipSelect" skin="Banquet/noShip.png" x={14} y={20} width={320} height={170} />
        <Image var="img_ship" compId={moving.ship} x={6} y={14} width={350} height={187} />
        <Box var="sp_shipArea" width={340} height={210} solid />
        <SmallButton var="btn_changeShip" tone="sky" label="选择游艇" x={84} y={222} width={180} height={60} />
      </Box>
      <Box var="box_smSelect" x={443} y={500}>
        <Piece kind="shadow" x={-80} y={-26} width={160} height={50} />
        <Image var="img_soulmateSelect" skin="Banquet/noMate.png" x={-80} y={-316} width={160} height={320} />
        <Box compId={moving.mate}>
          <Box var="smNode" scaleX={1.5} scaleY={1.5}>
            <Skeleton var="soulmateSK" scaleX={0.9} scaleY={0.9} />
          </Box>
        </Box>
        <Box var="sp_smArea" x={-90} y={-350} width={180} height={360} solid />
        <SmallButton var="btn_changeSM" tone="sky" label="选择知己" x={-90} y={22} width={180} height={60} />
      </Box>
      <Note text="知己总魅力达到宴会的要求，就能携一位知己同行" y={618} width={660} align="center" fontSize={22} />
      <MainButton var="btn_ok" label="确定" x={200} y={668} width={260} height={80} />
    </Window>
  </View>
);
