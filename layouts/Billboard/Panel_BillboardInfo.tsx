import {
  Avatar,
  Bar,
  Box,
  Caption,
  centred,
  centredText,
  DarkRow,
  GainButton,
  GoldText,
  Image,
  LightNote,
  LightText,
  MainButton,
  Mask,
  Piece,
  View,
  Window,
} from '../kit';
import type { Children } from '../kit/jsx-runtime';

const wide = { width: 560, align: 'center' } as const;
const action = { x: 140, y: 560, width: 280, height: 84 };
const caption = { x: 24, height: 64, valign: 'middle', fontSize: 26 } as const;
const value = { x: 200, width: 336, height: 64, align: 'right', valign: 'middle', fontSize: 28, bold: true } as const;
const side = { width: 272, height: 296 };
const portrait = { x: 66, y: 32, width: 140 };

interface ContestantProps {
  name: string;
  x: number;
  visible?: boolean;
  power: string;
  powerVar: string;
  children: Children;
}

const Contestant = ({ power, powerVar, name, children, ...box }: ContestantProps) => (
  <Box var={name} {...side} {...box}>
    {children}
    <Piece kind="pill_night" x={12} y={236} width={248} height={46} />
    <LightNote text={power} x={20} y={236} width={100} height={46} fontSize={22} {...centredText} />
    <GoldText var={powerVar} x={120} y={236} width={132} height={46} fontSize={28} {...centredText} />
  </Box>
);

const Name = (props: { var?: string; text?: string }) => (
  <Caption y={184} width={side.width} align="center" fontSize={30} strokeColor="#35188f" {...props} />
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window titleVar="labTitle" close="btn_close" y={250} width={620} height={776} dark>
      <Box x={10} y={6}>
        <Image skin="res/Image/Billboard/showcase.png" />
        <Contestant name="myBox" x={6} power="我的人气" powerVar="myPower">
          <Image skin="res/Image/Billboard/duel.png" x={-6} />
          <Avatar pictureVar="myHead" ring="avatar_rose" {...portrait} />
          <Name var="myName" />
        </Contestant>
        <Contestant name="hasRoleBox" x={282} power="人气" powerVar="renqiTxt">
          <Avatar pictureVar="imgHead" {...portrait} />
          <Caption
            var="vipLevel"
            x={174}
            y={26}
            fontSize={32}
            italic
            color="#ffe27a"
            stroke={8}
            strokeColor="#35188f"
          />
          <Name var="labName" />
        </Contestant>
        <Contestant name="noRoleBox" x={282} power="推荐人气" powerVar="needPower" visible={false}>
          <Image skin="Billboard/nobody.png" x={66} y={20} />
          <Name text="守门人" />
        </Contestant>
        <Image var="versus" skin="Battle/versus.png" x={284} y={104} width={120} height={120} {...centred} />

        <DarkRow y={316} width={560} height={64}>
          <LightNote text="占领时间:" {...caption} />
          <LightText var="captureTime" {...value} />
        </DarkRow>
        <DarkRow y={390} width={560} height={64}>
          <LightNote var="coinName" {...caption} />
          <Image skin="Common/token_goldcoin.png" x={148} y={12} width={40} height={40} />
          <LightText var="labCoin" {...value} />
        </DarkRow>
        <LightNote var="labWin" text="争夺成功，可夺走对方20%未领取的金币" y={468} {...wide} fontSize={22} />
        <LightNote var="labRule" text="占领期间持续产出金币，每人只能占领一个推荐位" y={468} {...wide} fontSize={22} />

        <Box var="incomeBox" y={474} visible={false}>
          <Bar var="incomeBar" tone="gold" back="money" width={560} />
          <LightNote text="收益满了就不再增加，记得常来领取" y={50} {...wide} fontSize={22} />
        </Box>
        <Box var="costBox" x={10} y={570}>
          <Image skin="Billboard/card.png" width={60} height={64} />
          <GoldText var="consumeTxt" x={62} height={64} valign="middle" fontSize={30} />
        </Box>
        <LightText var="labLeave" y={508} {...wide} fontSize={22} color="#ffc27a" visible={false} />
        <LightText var="labBattleTime" y={508} {...wide} fontSize={28} bold color="#ff9cc8" visible={false} />
        <LightText var="labTime" y={508} {...wide} fontSize={28} bold color="#8fe0ff" visible={false} />
        <MainButton var="okBtn" label="争夺" {...action} />
        <GainButton var="getBtn" label="领取收益" {...action} visible={false} />
      </Box>
    </Window>
  </View>
);
