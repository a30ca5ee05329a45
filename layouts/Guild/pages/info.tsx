import { longest } from '../../../src/Modules/Guild/rights';
import {
  Box,
  Caption,
  DarkCard,
  GainButton,
  GoldText,
  Image,
  LightNote,
  LightText,
  OtherButton,
  onPaper,
  SmallButton,
  Text,
  TextInput,
} from '../../kit';
import { Experience } from './experience';
import { Records } from './records';

const facts = [
  { title: '会长', var: 'labLeader' },
  { title: '成员', var: 'memberNum' },
  { title: '公会人气', var: 'labFightPower' },
];

interface NoticeProps {
  title: string;
  input: string;
  save: string;
  x: number;
  paper: number;
}
/** A sheet on the notice board. */
const Notice = ({ title, input, save, x, paper }: NoticeProps) => (
  <Box x={x} y={656} width={330} height={178}>
    <Image skin={`Guild/sheet_${paper}.png`} />
    <Image skin="Guild/pin.png" x={10} y={-6} width={44} height={48} />
    <Text text={title} x={58} y={14} bold />
    <SmallButton var={save} tone="sky" label="保存" x={226} y={4} width={96} height={48} />
    <TextInput
      var={input}
      {...onPaper}
      x={16}
      y={58}
      width={298}
      height={112}
      fontSize={21}
      leading={6}
      multiline
      maxLength={longest.text}
      prompt="还没有写点什么"
    />
  </Box>
);

export const InfoPage = () => (
  <Box var="infoView" visible={false} width={720} mouseThrough>
    <Image skin="Guild/namePlate.png" x={150} y={414} width={420} height={84} />
    <Caption
      var="guildName"
      x={204}
      y={424}
      width={312}
      height={56}
      align="center"
      valign="middle"
      fontSize={36}
      stroke={6}
      strokeColor="#35188f"
    />
    <Experience x={197} y={500} />

    <DarkCard x={16} y={546} width={688} height={92}>
      {facts.map((fact, i) => (
        <Box x={8 + i * 224} y={14}>
          <LightNote text={fact.title} width={224} align="center" />
          <GoldText var={fact.var} y={28} width={224} align="center" fontSize={28} />
        </Box>
      ))}
    </DarkCard>
    <Image skin="res/Image/Guild/corkBoard.png" x={6} y={642} />
    <Notice title="内部公告" input="guildAnc" save="btnUpdtAd" x={26} paper={1} />
    <Notice title="公会宣言" input="guildAnc2" save="btnUpdtAd2" x={364} paper={2} />

    <Box name="record" x={6} y={854} width={708} height={232}>
      <Image skin="res/Image/Guild/slate.png" />
      <LightText text="公会动态" x={34} y={19} bold />
      <Records var="recordMsgList" x={34} y={52} height={152} />
    </Box>

    <Box var="infoButtons" x={16} y={1092}>
      <OtherButton var="btn2" label="公会属性" width={208} height={76} />
      <GainButton var="btn1" label="每日签到" x={222} width={244} height={76} dot="signRedIcon" />
      <OtherButton var="btnZhaomu" tone="rose" label="发布招募" x={480} width={208} height={76} />
    </Box>
  </Box>
);
