import { gloss } from '../../art/palette';
import { Caption, Image, ListRow, Mask, Note, Rows, Text, View, Window } from '../kit';

const height = 80;
const middle = { height, valign: 'middle' } as const;
const columns = {
  名次: { x: 10, width: 90, align: 'center' },
  成员: { x: 116, width: 190 },
  等级: { x: 390, width: 120, align: 'center' },
  胜场: { x: 520, width: 100, align: 'center' },
} as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="踢馆排行" close="btnClose" y={130} height={1020}>
      <Image skin="res/Image/GuildKick/wallOfHonour.png" y={4} width={640} height={190} />
      {Object.entries(columns).map(([text, column]) => (
        <Note text={text} y={208} fontSize={22} {...column} />
      ))}
      <Rows var="rankList" y={244} width={640} height={652} spaceY={8}>
        <ListRow width={640} height={height}>
          <Image var="rankBg" width={640} height={height} />
          <Image var="rankTitle" x={24} y={5} width={62} height={70} />
          <Text var="textRank" {...columns.名次} {...middle} fontSize={32} bold />
          <Text var="textName" {...columns.成员} {...middle} fontSize={26} bold />
          <Caption var="vipLevel" x={316} width={70} {...middle} color={gloss.gold[0]} strokeColor="#a8500a" />
          <Text var="textLv" {...columns.等级} {...middle} />
          <Text var="textNum" {...columns.胜场} {...middle} fontSize={34} bold />
        </ListRow>
      </Rows>
    </Window>
  </View>
);
