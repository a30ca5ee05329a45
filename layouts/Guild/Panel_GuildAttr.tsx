import { range } from '../../tables/make';
import { Box, Caption, Image, ListRow, Mask, Note, Text, View, Window } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="公会属性" close="btn_close" y={190} height={900}>
      <Image skin="res/Image/Guild/showcase.png" width={640} height={230} />
      <Image var="imgBadge" x={76} y={16} width={180} height={180} />
      <Caption text="公会等级" x={290} y={40} fontSize={26} />
      <Caption var="labLv" x={290} y={76} fontSize={56} color="#ffe184" stroke={6} />
      <Caption text="全体成员获得以下加成" x={290} y={152} fontSize={22} />
      <Note var="labCur" text="当前等级" x={110} y={248} fontSize={24} bold />
      <Note var="labNext" text="下一等级" x={410} y={248} fontSize={24} bold />
      {range(1, 6).map(line => (
        <ListRow var={`item${line}`} x={10} y={212 + line * 80} width={620} height={72}>
          <Image skin={`Guild/skill_${line}.png`} x={24} y={10} width={52} height={52} />
          <Text name="curText" x={100} y={20} fontSize={26} />
          <Box name="next" x={400} y={20}>
            <Text name="nextName" fontSize={26} />
            <Text name="nextVal" x={66} fontSize={26} color="#0b7f59" bold />
          </Box>
        </ListRow>
      ))}
      <Image var="arrowImg" skin="Guild/onwards.png" x={300} y={238} width={48} height={48} />
    </Window>
  </View>
);
