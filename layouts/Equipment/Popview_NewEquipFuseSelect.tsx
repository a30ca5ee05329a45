import { partNames } from '../../src/Modules/Common/enums';
import { Box, Caption, Frame, Image, LightNote, LightText, MainButton, Mask, Piece, RoundButton, View } from '../kit';
import { gold } from './parts/crafts';

const group = { x: 42, width: 636 };
const button = { width: 192, height: 72 };

/** A button without a name: the view finds its buttons as the pictures that have none. */
const Choice = ({ place }: { place: number }) => (
  <Image skin="Equipment/equip_btn_07_1.png" x={18 + (place % 3) * 204} y={50 + Math.floor(place / 3) * 80} {...button}>
    <LightText name="Txt" width={button.width} height={66} align="center" valign="middle" fontSize={28} bold />
  </Image>
);

const bed = (title: string, height: number) => [
  <Piece kind="panel_dark" name="Bg" width={group.width} height={height} />,
  <LightText name="title" text={title} x={22} y={13} color={gold} bold />,
];

export default (
  <View width={720} height={1280}>
    <Mask var="ViewBg" />
    <Frame width={720} height={1280}>
      <Piece kind="window_dark" var="Bg" x={20} y={166} width={680} height={980} />
      <Caption
        text="合成目标"
        x={110}
        y={178}
        width={500}
        height={56}
        align="center"
        valign="middle"
        fontSize={36}
        stroke={6}
      />
      <RoundButton var="BtnClose" x={624} y={170} />
      <Box var="CondStarSex" {...group} y={260}>
        {bed('星级与款式', 218)}
        {[0, 1, 2, 3, 4, 5].map(place => (
          <Choice place={place} />
        ))}
      </Box>
      <Box var="CondStage" {...group} y={491}>
        {bed('等阶', 138)}
        <Choice place={0} />
      </Box>
      <Box var="CondPart" {...group}>
        {bed('部位', 388)}
        {partNames.map((name, i) => {
          const [x, y] = [25 + (i % 4) * 152, 48 + Math.floor(i / 4) * 166];
          return [
            <Image
              name="ghost"
              skin={`EquipmentIcon/equip_icon_00${i + 1}.png`}
              x={x + 27}
              y={y + 26}
              width={76}
              height={76}
              alpha={0.5}
            />,
            <Image name="hollow" skin="Crafts/hollow.png" x={x + 7} y={y + 6} width={116} height={116} alpha={0.4} />,
            <Box name={`${i + 1}`} x={x} y={y} width={130} height={160}>
              <Image skin="EquipmentIcon/chosen.png" name="ImgSelect" x={-15} y={-16} width={160} height={160} />
              <Box name="ClickArea" width={130} height={160} />
              <LightNote text={name} y={134} width={130} align="center" fontSize={22} />
            </Box>,
          ];
        })}
      </Box>
      <MainButton var="BtnOk" label="确定" x={235} width={250} height={76} />
    </Frame>
  </View>
);
