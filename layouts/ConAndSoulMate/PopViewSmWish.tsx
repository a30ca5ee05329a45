import {
  Box,
  type BoxProps,
  Bubble,
  Caption,
  Image,
  Label,
  LightText,
  List,
  living,
  MainButton,
  Piece,
  RedDot,
  RichText,
  RoundButton,
  swing,
  Text,
  Title,
  View,
} from '../kit';
import { StarSlots, wine } from '../kit/soulMates';

/** The paper on which the wish is written. */
const tag = { x: 376, y: 400, width: 332, height: 730 };
const middle = tag.width / 2;
const centredLine = { width: tag.width, align: 'center' } as const;

interface NeedsProps extends BoxProps {
  names: [list: string, held: string, needed: string, button: string];
}

/** What both kinds of wishes have: the items above the reward, the count and the button below it. */
const Needs = ({ names: [list, held, needed, button], children, ...box }: NeedsProps) => (
  <Box {...tag} {...box}>
    <Title text="心愿礼物" x={16} y={118} width={300} fontSize={24} />
    <List var={list} x={middle} y={170} width={130} height={130} anchorX={0.5} repeatY={1} hScrollBarSkin="">
      <Box width={130} height={130}>
        <RichText
          name="textNum"
          x={8}
          y={92}
          width={110}
          align="right"
          fontSize={24}
          color="#ffffff"
          stroke={3}
          strokeColor="#000000"
        />
      </Box>
    </List>
    <Title text="达成奖励" x={16} y={310} width={300} fontSize={24} />
    {children}
    <Piece kind="name_plate" x={56} y={566} width={220} height={42} />
    <LightText text="已备好" x={78} y={574} />
    <LightText var={held} x={152} y={569} width={54} align="right" fontSize={30} strokeColor="#000000" bold />
    <LightText var={needed} x={207} y={569} width={70} fontSize={30} strokeColor="#000000" bold />
    <MainButton var={button} label="满足心愿" x={middle - 120} y={618} width={240} height={78} />
    <RedDot name="ImgRedPoint" x={middle + 94} y={614} />
  </Box>
);

const drifting = living(
  'drifting',
  swing(1, 'y', 150, 124, 2),
  swing(2, 'y', 560, 590, 1),
  swing(2, 'rotation', -4, 4, 2),
);

export default (
  <View width={720} height={1280} animations={[drifting]}>
    <Image var="closeBox" skin="res/Image/SoulMate/beauty_bg.jpg" width={720} height={1280} solid />
    <Image skin="Wish/lantern.png" compId={1} x={200} y={150} />
    <Image skin="Wish/lantern.png" compId={2} x={4} y={560} scaleX={0.55} scaleY={0.55} />
    <Box var="SmRoleSk" x={-80} y={60} width={720} height={1280} scaleX={0.84} scaleY={0.84} solid />
    <Bubble textVar="TextWord" x={236} y={246} width={440} height={136} />

    <Image skin="res/Image/Wish/tag.png" {...tag} solid />
    <Caption
      var="TextWishName"
      x={tag.x}
      y={tag.y + 56}
      height={44}
      valign="middle"
      fontSize={26}
      strokeColor={wine}
      {...centredLine}
    />
    <Needs var="WishBox" names={['itemList', 'TextCurLevel', 'TextNeedLevel', 'BtnFulfilWish']}>
      <Box var="skillAward" x={middle - 60} y={362} width={120} height={136}>
        <Image var="skillIcon" x={10} width={100} height={100} />
        <Text var="skillName" y={102} width={120} align="center" bold />
      </Box>
      <Piece kind="name_plate" x={20} y={508} width={292} height={42} />
      <StarSlots var="StarNodeBefore" x={29} y={517} size={24} />
      <Image skin="SoulMate/arrow.png" x={152} y={521} width={28} height={17} />
      <StarSlots var="StarNodeAfter" x={183} y={517} size={24} />
    </Needs>
    <Needs
      var="endlessWishBox"
      names={['endlessWishItemList', 'textEndlessWishCurLv', 'textEndlessWishNeedLv', 'btnCompleteEndlessWish']}
      visible={false}
    >
      <Piece kind="glow" x={middle - 90} y={336} width={180} height={180} />
      <Image skin="SoulMate/heart.png" x={middle - 58} y={372} width={116} height={106} />
      <Text text="魅力 +" x={60} y={496} width={104} align="right" fontSize={28} color={wine} bold />
      <Label var="textCharm" x={168} y={492} font="charm" fontSize={34} />
    </Needs>
    <RoundButton var="BtnClose" x={636} y={110} />
  </View>
);
