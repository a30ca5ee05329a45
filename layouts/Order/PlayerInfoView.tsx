import { Avatar, Bar, Caption, Image, Label, Piece, RedDot, View } from '../kit';

export default (
  <View width={254} height={112}>
    <Avatar pictureVar="ImageHead" x={4} y={2} width={98} />
    <Piece kind="tag" x={14} y={82} width={78} height={28} />
    <Caption
      var="TextLevel"
      x={14}
      y={82}
      width={78}
      height={28}
      align="center"
      valign="middle"
      fontSize={20}
      stroke={2}
    />
    <Caption var="vipTxt" x={2} y={0} fontSize={22} color="#ffe58a" strokeColor="#a35a00" />
    <RedDot var="HeadRedPoint" x={76} />
    <Caption
      var="TextRenown"
      x={106}
      y={4}
      width={150}
      height={26}
      valign="middle"
      fontSize={20}
      strokeColor="#2a1a4f"
    />
    <Image skin="MainUINew/power.png" x={104} y={31} width={26} height={26} />
    <Label var="TextPower" x={130} y={30} scaleX={0.85} scaleY={0.85} font="mainui" fontSize={28} />
    <Bar var="expBar" textVar="expTxt" tone="mint" x={106} y={62} width={146} height={24} />
  </View>
);
