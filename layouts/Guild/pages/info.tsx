import { longest } from '../../../src/Modules/Guild/rights';
import {
  Box,
  Caption,
  Card,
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

/** A sheet on the notice board. */
const Notice = ({ title, input, save, x }: { title: string; input: string; save: string; x: number }) => (
  <Card x={x} y={648} width={338} height={196}>
    <Image skin="Guild/pin.png" x={14} y={8} width={40} height={44} />
    <Text text={title} x={58} y={18} bold />
    <SmallButton var={save} tone="sky" label="保存" x={228} y={8} width={96} height={48} />
    <TextInput
      var={input}
      {...onPaper}
      x={20}
      y={62}
      width={298}
      height={116}
      fontSize={21}
      leading={6}
      multiline
      maxLength={longest.text}
      prompt="还没有写点什么"
    />
  </Card>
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
    <Notice title="内部公告" input="guildAnc" save="btnUpdtAd" x={16} />
    <Notice title="公会宣言" input="guildAnc2" save="btnUpdtAd2" x={366} />

    <DarkCard name="record" x={16} y={854} width={688} height={224}>
      <LightText text="公会动态" x={24} y={14} bold />
      <Records var="recordMsgList" x={24} y={54} height={152} />
    </DarkCard>

    <Box var="infoButtons" x={16} y={1092}>
      <OtherButton var="btn2" label="公会属性" width={208} height={76} />
      <GainButton var="btn1" label="每日签到" x={222} width={244} height={76} dot="signRedIcon" />
      <OtherButton var="btnZhaomu" tone="rose" label="发布招募" x={480} width={208} height={76} />
    </Box>
  </Box>
);
