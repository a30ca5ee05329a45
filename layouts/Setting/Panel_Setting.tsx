import {
  Avatar,
  Box,
  Button,
  Card,
  Image,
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
const Setting = ({ icon, label, x = 16, y = 0, children }: SettingProps) => (
  <Card kind="card_mist" x={x} y={y} width={560} height={92}>
    <Image skin={`Setting/${icon}.png`} x={24} y={18} width={54} height={54} />
    <Text text={label} x={98} height={88} valign="middle" fontSize={28} />
    {children}
  </Card>
);

const fact = { x: 206, width: 336, fontSize: 22 } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="设置" close="btn_close" width={640} height={680}>
      <Card x={16} y={12} width={560} height={150}>
        <Avatar pictureVar="head" x={22} y={20} width={108} />
        <Text var="txt_name" x={150} y={18} width={390} fontSize={32} bold />
        <Note text="编号" x={150} y={66} fontSize={22} />
        <Text var="txt_id" y={66} {...fact} />
        <Note text="区服" x={150} y={100} fontSize={22} />
        <Text var="txt_server" y={100} {...fact} />
      </Card>
      <Setting icon="musical-notes" label="音乐" y={178}>
        <Switch var="cb_music" x={440} y={20} />
      </Setting>
      <Setting icon="speaker-high-volume" label="音效" y={280}>
        <Switch var="cb_sound" x={440} y={20} />
      </Setting>
      <Button var="gmBtn" x={16} y={382} width={560} height={92}>
        <Setting icon="love-letter" label="意见反馈" x={0}>
          <Piece kind="triangle" x={500} y={46} rotation={-90} anchorX={0.5} anchorY={0.5} />
        </Setting>
      </Button>
      <Box x={-64} y={500} width={720} height={70}>
        <QuietButton var="btn_exit" label="切换帐号" x={129} width={192} />
        <OtherButton var="btn_switchSetver" label="更换区服" x={264} width={192} />
      </Box>
    </Popup>
  </View>
);
