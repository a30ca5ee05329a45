import { Avatar, Bar, Caption, Image, Label, Piece, RedDot, View } from '../kit';

export default (
  <View width={236} height={112}>
    <Avatar pictureVar="ImageHead" x={6} y={4} width={94} />
    <Piece kind="tag" x={14} y={84} width={78} height={28} />
    <Caption
      var="TextLevel"
      x={14}
      y={84}
      width={78}
      height={28}
      align="center"
      valign="middle"
      fontSize={20}
      stroke={2}
    />
    <Caption var="vipTxt" x={7} y={2} fontSize={22} color="#ffe58a" strokeColor="#a35a00" />
    <RedDot var="HeadRedPoint" x={76} />
    <Caption
      var="TextRenown"
      x={108}
      y={6}
      width={130}
      height={26}
      valign="middle"
      fontSize={20}
      strokeColor="#2a1a4f"
    />
    <Image skin="MainUINew/power.png" x={106} y={33} width={24} height={24} />
    <Label var="TextPower" x={130} y={32} font="mainui" scaleX={0.84} scaleY={0.84} />
    <Bar var="expBar" textVar="expTxt" tone="mint" x={106} y={62} width={128} height={22} />
  </View>
);
