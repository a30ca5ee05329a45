import { colour } from '../../art/palette';
import {
  Alcove,
  Box,
  Caption,
  GainButton,
  Image,
  living,
  MainButton,
  Mask,
  NotOpen,
  OtherButton,
  Page,
  Paper,
  Piece,
  RedDot,
  RichText,
  RoundButton,
  Section,
  SmallButton,
  swing,
  Text,
  Window,
} from '../kit';
import type { Children } from '../kit/jsx-runtime';

const tickets = { recruit: 'res/Image/Package/ck_1.png', headhunt: 'res/Image/Package/ck_2.png' };

interface PoolProps {
  name: string;
  y: number;
  poster: string;
  ticket: string;
  once: string;
  ten: string;
  children?: Children;
}

const Pool = ({ name, y, poster, ticket, once, ten, children }: PoolProps) => (
  <Box var={name} y={y} width={680} height={540}>
    <Image skin={poster} width={680} height={540} />
    <SmallButton name="btnPreview" tone="sky" label="预览" x={34} y={184} />
    <Piece kind="money" x={50} y={326} width={126} height={42} />
    <Image skin={ticket} x={28} y={314} />
    <Caption name="goodsNum" text="--" x={92} y={326} width={76} height={42} align="center" valign="middle" />
    <OtherButton name="btnOnce" label={once} x={44} y={428} width={280} height={76} />
    <GainButton name="btnTen" label={ten} x={356} y={428} width={280} height={76} />
    <RedDot name="img_redPoint" x={302} y={422} />
    {children}
  </Box>
);

const Rules = ({ title, name, y }: { title: string; name: string; y: number }) => [
  <Section text={title} x={70} y={y} width={580} />,
  <Paper x={64} y={y + 44} width={592} height={216} />,
  <Text name={name} x={84} y={y + 60} width={552} fontSize={22} leading={12} wordWrap />,
];

export default (
  <Page
    title="招聘"
    back="btnClose"
    backdrop="res/Image/Draw/lobby.jpg"
    animations={[living('living', swing(1, 'alpha', 0.2, 1, 5), swing(2, 'alpha', 1, 0.2, 4))]}
  >
    <Box name="centerBox" x={20} y={160}>
      <Pool
        name="zpView"
        y={0}
        poster="res/Image/Draw/zhuanchangzhaopin.jpg"
        ticket={tickets.recruit}
        once="       招聘1次"
        ten="招聘10次"
      >
        <RichText
          name="labOnceTime"
          x={44}
          y={388}
          width={280}
          height={34}
          fontSize={20}
          color={colour.white}
          align="center"
          valign="middle"
        />
        <Image name="oneCostGoods" skin={tickets.recruit} x={68} y={440} width={46} height={46} mouseEnabled={false} />
        <Caption name="oneCost" text="1" x={114} y={450} mouseEnabled={false} />
      </Pool>
      <Pool
        name="lpView"
        y={560}
        poster="res/Image/Draw/gaojiliepin.jpg"
        ticket={tickets.headhunt}
        once="猎聘1次"
        ten="猎聘10次"
      />
      {[0, 560].map((y, i) => (
        <Piece
          kind="glow"
          compId={i + 1}
          x={190}
          y={y}
          width={90}
          height={90}
          blendMode="lighter"
          mouseEnabled={false}
        />
      ))}
    </Box>
    <Caption text="下一位星光主播，会是谁？" y={102} width={720} align="center" fontSize={30} color="#fff3b0" />
    <NotOpen x={440} y={444} scaleX={0.86} scaleY={0.86} />
    <RoundButton kind="help" var="btnTip" x={644} y={88} />
    <Box var="tip" width={720} height={1280} visible={false}>
      <Mask />
      <Window
        title="招聘说明"
        x={36}
        y={320}
        width={648}
        height={810}
        behind={<Alcove view="res/Image/Draw/auditions.png" who="res/DragonBones/Ask/host.sk" width={648} />}
      />
      <RoundButton name="btnClose" x={608} y={324} />
      {Rules({ title: '专场招聘', name: 'labZp', y: 424 })}
      {Rules({ title: '高级猎聘', name: 'labLp', y: 708 })}
      <MainButton name="btnOK" label="确定" x={245} y={1010} />
    </Box>
  </Page>
);
