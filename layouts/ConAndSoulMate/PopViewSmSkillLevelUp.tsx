import { colour } from '../../art/palette';
import { Box, Caption, DarkCard, GoldText, Image, LightNote, LightText, Piece, View } from '../kit';

const value = { y: 30, height: 44, valign: 'middle', width: 110, fontSize: 26 } as const;

export default (
  <View width={720} height={1280}>
    <Image var="clickBox" skin="res/Image/SoulMate/beauty_bg.jpg" width={720} height={1280} solid />
    <Piece kind="rays" x={110} y={30} width={500} height={500} />
    <Image skin="res/Image/SoulMate/jndjts.png" x={360} y={280} anchorX={0.5} anchorY={0.5} />
    <Box var="SkillNode" x={50} y={400}>
      <DarkCard name="SkillFabItem" width={620} height={104}>
        <Image name="ImageSkillIcon" x={14} y={10} width={84} height={84} />
        <GoldText name="TextName" x={112} y={16} width={200} fontSize={28} />
        <LightNote name="TextDesc" x={112} y={60} width={200} fontSize={22} />
        <LightText name="TextBeforeNum" x={310} align="right" {...value} />
        <Image skin="SoulMate/arrow.png" x={436} y={39} width={44} height={26} />
        <LightText name="TextAfterNum" x={490} color="#4af48a" bold {...value} />
      </DarkCard>
    </Box>
    <Caption text="点击空白处继续" y={1196} width={720} align="center" fontSize={22} color={colour.lilac} />
  </View>
);
