/*
 * Gathers the layouts that the city and its HUD are built from, under the paths by which views ask
 * for them, and answers for the files they load. Tests install cityLayouts and hand cityFiles to
 * begin. A view added to the city needs its layout entered here as well.
 */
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
import { everyFile, figureFile } from '../views/fixture';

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

/**
 * An address ending in .sk gets the figure file, since animated figures need one of their own
 * kind; any other is left to everyFile.
 */
export const cityFiles = (address: string) => (address.endsWith('.sk') ? figureFile : everyFile(address));
