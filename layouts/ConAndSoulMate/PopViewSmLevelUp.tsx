import { Box, Caption, Image, List, Piece, Text } from '../kit';
import { GoodNews, wine } from '../kit/soulMates';

export default (
  <GoodNews title="res/Image/SoulMate/gxsj.png" titleY={230} middleY={460} areas={['clickBox', 'clickBox2']}>
    <Image skin="res/Image/SoulMate/qw_bg002.jpg" x={-270} y={70} width={540} height={430}>
      <Piece kind="card" width={540} height={430} renderType="mask" />
    </Image>
    <Image skin="SoulMate/wings.png" x={-300} y={-110} width={600} height={200} />
    <Image var="portrait" x={-115} y={-125} width={230} height={230} />
    <Image skin="SoulMate/portraitFrame.png" x={-124} y={-134} width={248} height={248} />
    <Image skin="SoulMate/heart.png" x={-58} y={62} width={116} height={106} />
    <Caption var="TextLevel" x={-58} y={82} width={116} align="center" fontSize={48} strokeColor={wine} stroke={6} />
    <Text text="魅力" x={-160} y={196} width={140} align="right" fontSize={32} bold />
    <Text var="textCharm" y={190} width={220} fontSize={42} color={wine} bold />
    <List var="effectList" x={-220} y={266} width={440} height={200} repeatX={1} spaceY={8}>
      <Box width={440} height={58}>
        <Piece kind="row" width={440} height={58} />
        <Text var="textName" x={30} y={14} width={90} fontSize={26} />
        <Text var="textBeforeValue" x={120} y={14} width={110} fontSize={26} />
        <Image skin="SoulMate/arrow.png" x={240} y={16} width={44} height={26} />
        <Text var="textAfterValue" x={310} y={13} width={120} fontSize={28} color="#0c8259" bold />
      </Box>
    </List>
  </GoodNews>
);
