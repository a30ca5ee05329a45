import { colour } from '../../../art/palette';
import { longest } from '../../../src/Modules/Guild/rights';
import {
  Badge,
  Box,
  Card,
  DarkCard,
  Image,
  Input,
  LightNote,
  MainButton,
  Money,
  Note,
  Piece,
  Rows,
  SmallButton,
  Text,
} from '../../kit';
import { bannerSize } from './hall';

export const GuildListPage = () => (
  <Box var="GuildListView" visible={false} mouseThrough>
    <Image skin="res/Image/Guild/welcome.png" x={240} y={84} {...bannerSize} />
    <DarkCard x={16} y={420} width={688} height={738}>
      <Input var="inputSearch" x={16} y={18} width={506} prompt="输入公会名称" maxLength={longest.name} />
      <SmallButton var="btnSearch" tone="sky" label="搜索" x={538} y={18} />
      <Rows var="guildList" x={16} y={88} width={656} height={634} spaceY={8}>
        <Card width={656} height={184}>
          <Image var="guildIcon" x={12} y={12} width={124} height={124} />
          <Badge kind="tag" x={30} y={134} width={88} height={34} />
          <Text text="Lv." x={44} y={139} fontSize={20} color={colour.white} bold />
          <Text var="level" x={74} y={137} width={32} align="center" fontSize={22} color={colour.white} bold />
          <Text var="guildName" x={146} y={14} fontSize={28} bold />
          <Image skin="Guild/leader.png" x={146} y={56} width={30} height={30} />
          <Text var="leaderName" x={180} y={60} fontSize={20} />
          <Image skin="Guild/members.png" x={306} y={56} width={30} height={30} />
          <Text var="labNum" x={340} y={60} fontSize={20} />
          <Image skin="Guild/fame.png" x={406} y={56} width={30} height={30} />
          <Text var="labFight" x={436} y={60} fontSize={20} />
          <Piece kind="line" x={146} y={94} width={492} height={4} />
          <Note var="desc" x={146} y={106} width={492} height={68} wordWrap leading={3} />
          <SmallButton var="btnJoin" label="加入" x={526} y={8} width={116} height={52} />
        </Card>
      </Rows>
      <Box var="listTip" x={184} y={230} visible={false}>
        <Image skin="Guild/emptyPole.png" x={60} width={200} height={200} />
        <LightNote text="没有找到公会，自己建一个吧" y={216} width={320} align="center" fontSize={24} />
      </Box>
    </DarkCard>
    <LightNote text="创建费用" x={60} y={1204} fontSize={24} />
    <Money money="boundDiamond" iconVar="imgMoney" textVar="labCost" x={168} y={1196} width={160} />
    <MainButton var="btnCreate" label="创建公会" x={386} y={1178} width={280} height={80} />
  </Box>
);
