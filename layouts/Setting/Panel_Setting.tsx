import { pass } from '../../art/pictures/Setting/booth';
import {
  Avatar,
  Box,
  Button,
  DarkCard,
  Image,
  LightText,
  Mask,
  Note,
  OtherButton,
  Piece,
  Popup,
  QuietButton,
  Switch,
  Text,
  View,
} from '../kit';
import type { Children } from '../kit/jsx-runtime';

interface SettingProps {
  icon: string;
  label: string;
  x?: number;
  y?: number;
  children: Children;
}
const Setting = ({ icon, label, x = 8, y = 0, children }: SettingProps) => (
  <DarkCard x={x} y={y} width={576} height={94}>
    <Image skin={`Setting/${icon}.png`} x={18} y={13} width={68} height={68} />
    <LightText text={label} x={106} height={94} valign="middle" fontSize={28} bold />
    {children}
  </DarkCard>
);

const line = { x: 16, fontSize: 22 } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="设置" close="btn_close" dark scene="res/Image/Setting/booth.png" width={640} height={790}>
      <Box x={pass.x - 12} y={pass.y - 40}>
        <Avatar pictureVar="head" x={14} y={60} width={100} />
        <Text var="txt_name" x={126} y={70} width={190} fontSize={28} bold />
        <Note text="编号" x={126} y={116} fontSize={22} />
        <Text var="txt_id" x={178} y={116} width={140} fontSize={22} />
        <Note text="区服" {...line} y={174} />
        <Text var="txt_server" x={70} y={174} width={246} fontSize={22} />
      </Box>
      <Setting icon="musical-notes" label="音乐" y={312}>
        <Image var="musicLevel" skin="Setting/level.png" x={318} y={46} anchorX={0.5} anchorY={0.5} />
        <Switch var="cb_music" x={456} y={23} />
      </Setting>
      <Setting icon="speaker-high-volume" label="音效" y={416}>
        <Image var="soundLevel" skin="Setting/level.png" x={318} y={46} anchorX={0.5} anchorY={0.5} />
        <Switch var="cb_sound" x={456} y={23} />
      </Setting>
      <Button var="gmBtn" x={8} y={520} width={576} height={94}>
        <Setting icon="love-letter" label="意见反馈" x={0}>
          <Piece kind="btn_right" x={470} y={14} width={62} height={66} />
        </Setting>
      </Button>
      <Box x={-64} y={636} width={720} height={70}>
        <QuietButton var="btn_exit" label="切换帐号" x={129} width={192} />
        <OtherButton var="btn_switchSetver" label="更换区服" x={264} width={192} />
      </Box>
    </Popup>
  </View>
);
