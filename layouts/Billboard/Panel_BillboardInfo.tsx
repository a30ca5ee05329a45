import {
  Avatar,
  Bar,
  Box,
  Caption,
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

const wide = { width: 560, align: 'center' } as const;
const action = { x: 140, y: 584, width: 280, height: 84 };
const caption = { x: 24, height: 64, valign: 'middle', fontSize: 26 } as const;
const value = { x: 200, width: 336, height: 64, align: 'right', valign: 'middle', fontSize: 28, bold: true } as const;

const Power = ({ label, textVar }: { label: string; textVar: string }) => (
  <Box x={130} y={238} width={300} height={46}>
    <Piece kind="pill_night" width={300} height={46} />
    <LightNote text={label} x={16} width={120} height={46} fontSize={24} {...centredText} />
    <GoldText var={textVar} x={136} width={150} height={46} fontSize={28} {...centredText} />
  </Box>
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window titleVar="labTitle" close="btn_close" y={240} width={620} height={800} dark>
      <Box x={10} y={6}>
        <Image skin="res/Image/Billboard/showcase.png" />
        <Box var="hasRoleBox">
          <Avatar pictureVar="imgHead" x={205} y={30} width={150} />
          <Caption
            var="vipLevel"
            x={322}
            y={26}
            fontSize={32}
            italic
            color="#ffe27a"
            stroke={8}
            strokeColor="#35188f"
          />
          <Caption var="labName" y={190} {...wide} fontSize={32} strokeColor="#35188f" />
          <Power label="人气" textVar="renqiTxt" />
        </Box>
        <Box var="noRoleBox" visible={false}>
          <Image skin="Billboard/nobody.png" x={210} y={24} />
          <Caption text="击败守门人即可占领" y={192} {...wide} fontSize={28} strokeColor="#35188f" />
          <Power label="推荐人气" textVar="needPower" />
          <LightNote text="占领期间持续产出金币，每人只能占领一个推荐位" y={486} {...wide} fontSize={22} />
        </Box>

        <DarkRow y={316} width={560} height={64}>
          <LightNote text="占领时间:" {...caption} />
          <LightText var="captureTime" {...value} />
        </DarkRow>
        <DarkRow y={390} width={560} height={64}>
          <LightNote var="coinName" {...caption} />
          <Image skin="Common/token_goldcoin.png" x={148} y={12} width={40} height={40} />
          <LightText var="labCoin" {...value} />
        </DarkRow>
        <LightNote var="labWin" text="争夺成功，可夺走对方20%未领取的金币" y={470} {...wide} fontSize={22} />

        <Box var="incomeBox" y={474} visible={false}>
          <Bar var="incomeBar" tone="gold" back="money" width={560} />
          <LightNote text="收益满了就不再增加，记得常来领取" y={50} {...wide} fontSize={22} />
        </Box>
        <Box var="costBox" x={10} y={594}>
          <Image skin="Billboard/card.png" width={60} height={64} />
          <GoldText var="consumeTxt" x={62} height={64} valign="middle" fontSize={30} />
        </Box>
        <LightText var="labBattleTime" y={526} {...wide} fontSize={28} bold color="#ff9cc8" visible={false} />
        <LightText var="labTime" y={526} {...wide} fontSize={28} bold color="#8fe0ff" visible={false} />
        <MainButton var="okBtn" label="争夺" {...action} />
        <GainButton var="getBtn" label="领取收益" {...action} visible={false} />
      </Box>
    </Window>
  </View>
);
