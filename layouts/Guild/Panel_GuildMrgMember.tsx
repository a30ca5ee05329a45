import { gloss } from '../../art/palette';
import {
  Box,
  Caption,
  Image,
  LightText,
  ListRow,
  Mask,
  QuietButton,
  Rows,
  rim,
  SmallButton,
  Text,
  View,
  Window,
} from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="成员管理" close="btnReturn" y={260} height={740}>
      <Image skin="res/Image/Guild/showcase.png" width={640} height={210} />
      <Box var="headBox" x={28} y={34} scaleX={1.5} scaleY={1.5} />
      <Caption var="labName" x={184} y={26} fontSize={32} />
      <Caption var="labVip" x={400} y={30} fontSize={26} color={gloss.gold[0]} strokeColor={rim('gold')} />
      <LightText var="labPower" x={184} y={86} fontSize={22} />
      <LightText var="labLev" x={410} y={86} fontSize={22} />
      <LightText var="labPos" x={184} y={128} fontSize={22} />
      <LightText var="labelGx" x={410} y={128} fontSize={22} />
      <Rows var="mrgList" x={10} y={226} width={620} height={286} spaceY={8}>
        <ListRow width={620} height={90}>
          <Image var="imgJob" x={22} y={13} width={64} height={64} />
          <Text var="labMember" x={104} y={28} fontSize={28} bold />
          <SmallButton var="btnRm" tone="sky" label="任命" x={464} y={17} />
        </ListRow>
      </Rows>
      <QuietButton var="btnOut" label="踢出公会" x={195} y={530} width={250} height={74} />
    </Window>
  </View>
);
