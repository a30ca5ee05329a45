import { Box, DarkCard, GoldText, Image, LightNote, RichText } from '../kit';
import { StarSlots } from '../kit/soulMates';
import { Triumph } from '../kit/wishes';

export default (
  <Triumph title="res/Image/SoulMate/wcxy.png">
    <Box var="SmRoleSk" x={36} y={-140} width={720} height={1280} scaleX={0.9} scaleY={0.9} />
    <DarkCard var="starBox" x={60} y={900} width={600} height={90}>
      <StarSlots var="starsBefore" x={36} y={23} size={44} />
      <Image skin="SoulMate/arrow.png" x={278} y={32} width={44} height={26} />
      <StarSlots var="starsAfter" x={344} y={23} size={44} />
    </DarkCard>
    <DarkCard var="skillBox" x={60} y={1004} width={600} height={150}>
      <Image var="img_skillIcon" x={20} y={20} width={110} height={110} />
      <LightNote text="获得技能" x={148} y={38} fontSize={22} />
      <GoldText var="TextSkillName" x={252} y={30} width={300} fontSize={32} />
      <RichText
        var="TextSkillDesc"
        x={148}
        y={90}
        width={440}
        fontSize={20}
        color="#ffffff"
        leading={6}
        wordWrap={false}
      />
    </DarkCard>
  </Triumph>
);
