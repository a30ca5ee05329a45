/** What the island page and the picker of banquets share. Places are those of a screen without a bottom bar. */
import { IconButton, MainButton, RoundButton, SmallButton } from './buttons';
import { Rows } from './controls';
import { Box, centredText, Image, List, Panel, Skeleton, Tab } from './engine';
import { Mask, Window } from './frames';
import type { Children } from './jsx-runtime';
import { keys, motion } from './motion';
import { Piece, skin } from './pieces';
import { RedDot } from './signs';
import { Caption, GoldText, LightNote, LightText, Note, Text } from './texts';

const sight = 3;
const tones = ['rose', 'sky', 'gold'];

export const arriving = motion('arriving', {
  [sight]: {
    alpha: keys(0, 0, 0.3, 1),
    x: [
      [0, 130, 'sineOut'],
      [0.45, 60],
    ],
  },
});

const tabs = () => (
  <Box var="tabExNode" x={40} y={6} width={680} height={60}>
    <Panel name="pl_content" width={640} height={60} hScrollBarSkin="">
      <Tab
        name="tab_nav"
        height={60}
        space={2}
        skin="Banquet/tab_off.png"
        selectedSkin="Banquet/tab_on.png"
        labelSize={27}
        labelColors="#e6dcff,#e6dcff,#5a2a00"
      />
      <Box var="box_tabLine" x={-1} y={-18} width={1} height={1} mouseEnabled={false}>
        <Image skin="Banquet/divider.png" x={158} y={34} />
      </Box>
    </Panel>
    <Piece kind="btn_left" name="img_back" x={630} y={4} width={48} height={52} />
    <Piece kind="btn_right" name="img_arrow" x={630} y={4} width={48} height={52} />
    <RedDot name="img_arrowRedPoint" x={652} />
  </Box>
);

const guests = () => [
  <Box var="box_noBosses" x={14} y={80} width={344} height={350}>
    {tones.map((tone, i) => (
      <Image skin={`Banquet/guest_${tone}.png`} y={120 * i} width={344} height={110}>
        <LightText text="神秘嘉宾" x={116} y={22} fontSize={28} bold />
        <LightNote text={['名单尚未揭晓', '请柬已经寄出', '席位虚位以待'][i]} x={116} y={64} fontSize={22} />
      </Image>
    ))}
  </Box>,
  <Rows var="bossList" x={14} y={80} width={344} height={350} spaceY={4}>
    <Box width={344} height={100} solid>
      <Image name="img_bg" {...skin('card')} width={344} height={100} />
      <Image name="img_headBg" skin="Boss/banquet_new_007.png" x={8} y={5} width={88} height={88} />
      <Image name="img_headIcon" x={14} y={11} width={76} height={76} round />
      <Text name="txt_name" x={106} y={16} width={196} fontSize={25} bold />
      <Text name="txt_level" x={106} y={57} width={76} fontSize={22} />
      <Text name="txt_state" x={180} y={57} width={150} fontSize={22} align="right" bold />
      <Image name="img_attentionFlag" skin="Boss/banquet_new_005.png" x={298} y={12} width={36} height={36} />
    </Box>
  </Rows>,
];

const details = () => (
  <Box x={368} y={80} width={338} height={350}>
    <Caption var="txt_name" text="神秘嘉宾" y={12} width={338} height={46} fontSize={32} {...centredText} />
    <LightNote text="人气" x={76} y={60} height={40} fontSize={24} valign="middle" />
    <GoldText var="txt_power" text="？？？" x={132} y={60} width={140} height={40} fontSize={28} {...centredText} />
    <Piece kind="line" x={20} y={108} width={298} height={2} alpha={0.4} />
    <LightNote text="合作可获得" y={118} width={338} height={32} fontSize={22} {...centredText} />
    <Box var="box_noAwards" x={17} y={158}>
      {tones.map((tone, i) => (
        <Image skin={`Banquet/gift_${tone}.png`} x={104 * i} width={96} height={96} />
      ))}
    </Box>
    <List
      var="awardList"
      x={169}
      y={158}
      width={306}
      height={98}
      anchorX={0.5}
      repeatY={1}
      spaceX={6}
      hScrollBarSkin=""
    >
      <Box width={98} height={98} />
    </List>
    <SmallButton
      var="btn_attention"
      tone="sky"
      skin="Boss/banquet_new_002.png"
      label="关注"
      x={54}
      y={274}
      width={230}
      height={60}
    >
      <Image var="img_attentionFlag" skin="Boss/banquet_new_004.png" x={18} y={9} width={38} height={38} />
    </SmallButton>
    <GoldText
      var="txt_levelLimit"
      x={118}
      y={274}
      width={48}
      height={60}
      fontSize={30}
      visible={false}
      {...centredText}
    >
      <Piece kind="lock" x={-42} y={10} width={34} height={38} />
      <LightText text="级开放" x={50} height={60} fontSize={26} valign="middle" />
    </GoldText>
  </Box>
);

const buttons = () => [
  <IconButton var="btn_plan" icon="Banquet/plan.png" label="方案" x={12} y={438} height={94} />,
  <IconButton var="btn_record" icon="Banquet/record.png" label="记录" x={106} y={438} height={94} />,
  <Box var="box_buy" x={206} y={456} width={228} height={72}>
    <Piece kind="card_dusk" width={216} height={72} />
    <LightNote text="今日合作机会" x={8} y={8} width={160} align="center" />
    <LightText
      var="txt_leftCnt"
      text="- / -"
      x={8}
      y={32}
      width={160}
      height={34}
      fontSize={28}
      bold
      {...centredText}
    />
    <RoundButton kind="plus" var="btn_buy" x={168} y={4} width={60} height={64} />
  </Box>,
  <MainButton var="btn_go" label="前往合作" x={446} y={450} width={260} height={82} />,
];

/** The chosen place out on the water, who greets on the quay, and the counter before them. */
export const counter = (greeter: string) => [
  <Image var="img_sight" compId={sight} x={60} y={252} width={640} height={400} />,
  <Image var="img_greeter" skin={greeter} x={-16} y={474} width={220} height={440} />,
  <Skeleton var="guestFigure" x={104} y={752} scaleX={-1.1} scaleY={1.1} />,
  <Box var="box_tip" x={186} y={668} width={520} height={62}>
    <Image skin="Banquet/speech.png" x={-20} y={-9} width={540} height={76} />
    <Text var="txt_tip" x={14} width={492} height={60} fontSize={22} wordWrap {...centredText} />
  </Box>,
  <Box y={740} width={720} height={540}>
    <Image skin="res/Image/Boss/banquet_new_001.png" width={720} height={540} />
    {[tabs(), guests(), details(), buttons()]}
  </Box>,
];

/** What a list shows while it has no rows. */
export const Vacant = ({ picture, text, y }: { picture: string; text: string; y: number }) => (
  <Box var="box_empty" y={y} width={640} height={400} visible={false}>
    <Image skin={picture} width={640} height={340} />
    <Note text={text} y={358} width={640} fontSize={26} align="center" />
  </Box>
);

/** A window that lists companions under the charm that a banquet asks of them. */
export const companionPicker = (title: string, demand: string, whenEmpty: Children, list: Children) => [
  <Mask />,
  <Window title={title} close="btn_close" y={210} height={860}>
    <Piece kind="panel" width={640} height={60} />
    <Text text={demand} x={20} height={60} valign="middle" />
    <Text var="txt_limit" x={300} width={320} height={60} align="right" valign="middle" bold />
    {list}
    {whenEmpty}
  </Window>,
];
