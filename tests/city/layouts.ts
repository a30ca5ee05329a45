import bottomBar from '../../layouts/Common/BottomSystemBtnsView';
import moneyBar from '../../layouts/Common/CommonMoneyView';
import columns from '../../layouts/Common/UpSystemBtnsView';
import mainUI from '../../layouts/MainUI/Panel_MainUI';
import city from '../../layouts/MainUI/Scene_Main';
import parts from '../../layouts/WebCastActivity/WebCastActivityItem';

/** The city with its HUD. */
export const cityLayouts = {
  'Common/BottomSystemBtnsView': bottomBar,
  'Common/CommonMoneyView': moneyBar,
  'Common/UpSystemBtnsView': columns,
  'MainUI/Panel_MainUI': mainUI,
  'MainUI/Scene_Main': city,
  'WebCastActivity/WebCastActivityItem': parts,
};
