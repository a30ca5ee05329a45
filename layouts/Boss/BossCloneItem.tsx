import { barSize } from '../../art/pictures/BossFight/marks';
import { Box, Caption, Image, Label, Sprite, Text, View } from '../kit';

/** The lines of a plate are stacked by their bottom edges. */
const stacked = { anchorX: 0.5, anchorY: 1 };
const line = { ...stacked, width: 220, align: 'center', valign: 'middle', strokeColor: '#1c1040' } as const;

const Bar = ({ name, skin }: { name: string; skin: string }) => (
  <Image name={name} skin={skin} x={3} y={3} {...barSize}>
    <Sprite renderType="mask" width={0} height={barSize.height} />
  </Image>
);

const Ring = ({ name, skin, size }: { name: string; skin: string; size: number }) => (
  <Image name={name} skin={skin} anchorX={0.5} anchorY={0.5} scaleX={size} scaleY={size} />
);

const Figure = ({ name, plateAt, ring }: { name: string; plateAt: number; ring: number }) => (
  <Box name={name}>
    <Ring name="img_ownRing" skin="Boss/ownRing.png" size={ring} />
    <Ring name="img_targetFlag" skin="Boss/targetRing.png" size={ring} />
    <Sprite name="modelNode" />
    <Sprite name="titleNode" y={-plateAt} mouseEnabled={false} />
  </Box>
);

/** Never shown itself: figures copy its parts. A number hangs so low that its flight ends below the face. */
export default (
  <View width={720} height={1280}>
    <Box name="Title" x={120} y={160} mouseEnabled={false} overlaps>
      <Box name="pb_hp" {...stacked} width={116} height={16}>
        <Image skin="Boss/pb_blood_bed.png" />
        <Bar name="bar1" skin="Boss/pb_blood_trail.png" />
        <Bar name="bar2" skin="Boss/pb_blood_02.png" />
      </Box>
      <Caption name="txt_guild" {...line} y={-18} height={22} fontSize={20} color="#b8e8ff" bold={false} />
      <Caption name="txt_name" {...line} y={-42} height={26} fontSize={22} />
      <Image name="img_title" {...stacked} y={-68} width={144} height={42} />
      <Image name="img_targetFlag" skin="Boss/targetFlag.png" {...stacked} y={-110} />
      <Image name="img_arrow" skin="Boss/attackArrow.png" x={-76} y={-6} anchorX={0.5} anchorY={0.5} />
    </Box>

    <Box name="Dialog" x={400} y={160} overlaps>
      <Image name="img_bg" skin="Boss/speech.png" y={-80} anchorX={0.5} />
      <Text
        name="txt_content"
        x={-83}
        y={-76}
        width={166}
        height={56}
        fontSize={20}
        align="center"
        valign="middle"
        wordWrap
      />
    </Box>

    <Box name="DamageItem" x={300} y={260} overlaps>
      <Image name="img_baoji" skin="Boss/crit.png" x={40} y={92} anchorX={0.5} anchorY={1} />
      <Label name="txt_damage" font="BossGrayFont" x={-110} y={96} width={300} align="center" />
    </Box>

    <Figure name="BossItem" plateAt={354} ring={1.3} />
    <Figure name="RoleItem" plateAt={200} ring={0.85} />
  </View>
);
