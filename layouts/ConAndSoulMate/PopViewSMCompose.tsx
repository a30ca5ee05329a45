import { Box, Caption, Image, LightText, Piece, Text } from '../kit';
import { GoodNews, StarSlots, wine } from '../kit/soulMates';

const Tags = (tags: { name: string; template: string; label: string; skin: string; y: number }) => (
  <Box x={-140} y={tags.y}>
    <Text text={tags.label} height={42} valign="middle" fontSize={26} bold />
    <Box var={tags.name} x={84}>
      <Box name={tags.template} width={92} height={42}>
        <Image skin={tags.skin} width={92} height={42} />
        <LightText name="Text" width={92} height={42} align="center" valign="middle" fontSize={20} />
      </Box>
    </Box>
  </Box>
);

export default (
  <GoodNews title="res/Image/SoulMate/jjxhy.png" titleY={170} middleY={560} areas={['clickBox1', 'clickBox2']}>
    <Image skin="res/Image/SoulMate/qw_bg002.jpg" x={-215} y={290} width={430} height={262}>
      <Piece kind="card" width={430} height={262} renderType="mask" />
    </Image>
    <Image var="ImageSmIcon" x={-225} y={-300} width={450} height={570} />
    <Image skin="res/Image/SoulMate/cardFrame.png" x={-265} y={-340} width={530} height={650} />
    <Image skin="SoulMate/banner.png" x={-250} y={234} width={500} height={88} />
    <Caption var="TextName" x={-150} y={246} width={300} align="center" fontSize={44} strokeColor={wine} stroke={7} />
    <StarSlots var="StarNode" x={-130} y={336} size={52} />
    <Tags name="Identitys" template="IdentityFab" label="性格" skin="SoulMate/tagRose.png" y={420} />
    <Tags name="GoodAts" template="GoodAtFab" label="擅长" skin="SoulMate/tagGrape.png" y={480} />
  </GoodNews>
);
