import { roomSize, seat } from '../../../art/pictures/Train/rooms';
import {
  Bar,
  Box,
  Caption,
  DarkPaper,
  Image,
  Mask,
  Popup,
  RichText,
  Skeleton,
  type SpriteProps,
  View,
} from '../../kit';
import type { Children } from '../../kit/jsx-runtime';
import { CardName, Cutout, Face, Fact, PostTag } from '../../kit/staff';

export const Classroom = () => (
  <Box {...roomSize}>
    <Image var="room" {...roomSize} />
    <Cutout width={300} height={200}>
      <Skeleton var="pupil" x={seat} y={404} scaleX={1.5} scaleY={1.5} />
    </Cutout>
    <Image var="desk" y={roomSize.height - 120} width={300} height={120} />
  </Box>
);

const onBar = { y: 34, height: 28, valign: 'middle', fontSize: 20, strokeColor: '#2a1a4f' } as const;

/** Her manage level, and the way to the next. */
export const ManageLevel = ({ bar = 'progressBar', width = 292, ...box }: SpriteProps & { bar?: string }) => (
  <Box width={width} height={62} {...box}>
    <Fact label="管理等级" valueVar="textCurManageLevel" />
    <Bar var={bar} tone="mint" back="money" y={34} width={width} height={28} />
    <Caption var="textCurProgress" width={width / 2} align="right" {...onBar} />
    <Caption var="textMaxProgress" x={width / 2} width={width / 2} {...onBar} />
  </Box>
);

/** Lies over the right half of a classroom. */
export const PupilSheet = ({ bar, children }: { bar?: string; children?: Children }) => (
  <DarkPaper x={304} y={8} width={316} height={228}>
    <Face x={14} y={12} width={84} />
    <CardName var="textName" x={110} y={14} width={196} />
    <PostTag x={108} y={58} />
    <ManageLevel bar={bar} x={12} y={100} />
    {children}
  </DarkPaper>
);

/** A question under a picture; the child is its button. */
export const Question = ({ title, picture, children }: { title: string; picture: string; children?: Children }) => (
  <View width={720} height={1280}>
    <Mask />
    <Popup title={title} close="btnClose" scene="res/Image/Train/breakTime.png" dark height={460}>
      <Image skin={picture} x={266} y={62} anchorX={0.5} anchorY={0.5} />
      <RichText var="textDesc" x={16} y={192} width={500} align="center" wordWrap leading={10} />
      {children}
    </Popup>
  </View>
);
