import bottomBar from '../../layouts/Common/BottomSystemBtnsView';
import chatBar from '../../layouts/Common/ChatBarView';
import moneyBar from '../../layouts/Common/CommonMoneyView';
import columns from '../../layouts/Common/UpSystemBtnsView';
import renownBadge from '../../layouts/GrowSys/Panel_RenownBtn';
import redEnvelope from '../../layouts/Guild/RedPackageItem';
import taskBar from '../../layouts/MainUI/MainTaskBar';
import mainUI from '../../layouts/MainUI/Panel_MainUI';
import city from '../../layouts/MainUI/Scene_Main';
import head from '../../layouts/Order/PlayerInfoView';
import teamBar from '../../layouts/Team/TeamBarView';
import parts from '../../layouts/WebCastActivity/WebCastActivityItem';
import { everyFile } from '../views/fixture';

/** The city with its HUD. */
export const cityLayouts = {
  'Common/BottomSystemBtnsView': bottomBar,
  'Common/ChatBarView': chatBar,
  'Common/CommonMoneyView': moneyBar,
  'Common/UpSystemBtnsView': columns,
  'GrowSys/Panel_RenownBtn': renownBadge,
  'Guild/RedPackageItem': redEnvelope,
  'MainUI/MainTaskBar': taskBar,
  'Order/PlayerInfoView': head,
  'MainUI/Panel_MainUI': mainUI,
  'MainUI/Scene_Main': city,
  'Team/TeamBarView': teamBar,
  'WebCastActivity/WebCastActivityItem': parts,
};

const skeleton = {
  box: [0, 0, 100, 100],
  frames: {},
  bones: [],
  slots: [],
  clips: ['idle', 'play', 'play1', 'play2', 'play3', 'open'].map(name => ({ name, ms: 1000 })),
};

export const cityFiles = (address: string) => (address.endsWith('.sk') ? skeleton : everyFile(address));
