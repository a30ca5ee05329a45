import { Box, Button, Caption, Image, Label, List, living, Piece, skin, swing, View } from '../kit';

const stage = { width: 720, height: 1280 } as const;

/** A place on the stage; `x` is the middle of the figure. */
const Place = ({ name, x, compId }: { name: string; x: number; compId: number }) => (
  <Box compId={compId} x={360} y={1280} anchorX={0.5} anchorY={1} {...stage}>
    <Image var={name} x={x} y={1400} width={600} height={1200} anchorX={0.5} anchorY={1} />
  </Box>
);

const corner = { ...skin('pill_night'), y: 24, width: 120, height: 56, labelSize: 24, labelColors: '#ffffff' } as const;

/** Whoever stands on the stage breathes, each in their own time. */
const breathing = living('breathing', ...[3, 4, 5].map((times, i) => swing(i + 1, 'scaleY', 1, 1.012, times)));

export default (
  <View {...stage} animations={[breathing]}>
    <Box var="box1" {...stage}>
      {/* Wider than the screen, which may shake. */}
      <Image {...skin('mask')} var="bgImg" x={-20} y={-20} width={760} height={1320} />
      <Image var="bg1" visible={false} {...stage} />
      <Image var="bg2" visible={false} {...stage} />
      <Box var="air" {...stage} />
      <Place name="role1" x={180} compId={1} />
      <Place name="role2" x={360} compId={2} />
      <Place name="role3" x={540} compId={3} />
      <Image var="bgMask" skin="res/Image/Opera/bg_jianbian.png" width={1600} height={1280} visible={false} />
      <Box var="AniCon" {...stage} />
      <Image var="item" x={360} y={690} anchorX={0.5} anchorY={0.5} />
      <Image var="roleIcon" x={440} y={500} width={270} height={340} />
      <Image skin="res/Image/Opera/apron.png" x={-20} y={860} width={760} height={440} />
      <Box var="con" y={820} width={720} height={300}>
        <Image var="desBg" x={20} y={-16} width={680} height={300} />
        <Caption var="roleName" x={52} y={-8} width={190} height={52} align="center" valign="middle" fontSize={28} />
        <Label var="des" x={62} y={68} width={596} height={180} fontSize={34} leading={14} wordWrap />
        <Piece kind="more" var="more" x={640} y={220} rotation={90} visible={false} />
      </Box>
      {/* Grows upwards. */}
      <Box var="boxList" x={90} y={798} width={540} visible={false}>
        <List var="list" width={540} height={208} anchorY={1} spaceY={14}>
          <Box width={540} height={90}>
            <Button name="btn" {...skin('btn_grape')} y={4} width={540} height={82} labelSize={28} />
          </Box>
        </List>
      </Box>
    </Box>
    <Button var="autoBox" {...corner} selectedSkin="Common/segment_on.png" x={452} label="自动" />
    <Button var="img_end" {...corner} x={580} label="跳过" />
  </View>
);
