import type { BaseView } from '../../Core/View/BaseView';
import type { ViewClass } from '../../Core/View/UIManager';
import { PanelCardView } from '../Card/View/PanelCardView';
import { icons } from '../Common/links/icons';
import { Panel_ConAndSoulMate } from '../ConAndSoulMate/View/Panel_ConAndSoulMate';
import { Panel_Equip } from '../Equipment/View/Panel_Equip';
import { CompanyView } from '../JobAppointment/View/CompanyView';
import { PanelMainUI } from '../MainUI/View/PanelMainUI';
import { PanelMatchBattle } from '../Match/View/PanelMatchBattle';
import { PanelMatchSelect } from '../Match/View/PanelMatchSelect';
import { PVEStageView } from '../PVE/View/PVEStageView';
import { PanelwebCastMain } from '../WebCast/View/PanelwebCastMain';
import { CarInteractionView } from '../WebCastActivity/View/CarInteractionView';
import { FansInteractionView } from '../WebCastActivity/View/FansInteractionView';
import { GomokuView } from '../WebCastActivity/View/GomokuView';
import { HotInterationView } from '../WebCastActivity/View/HotInterationView';

/** The live room and its shows have no place for the team bar and the red envelopes. */
export const rooms = (): ViewClass[] => [
  PanelCardView,
  HotInterationView,
  CarInteractionView,
  FansInteractionView,
  GomokuView,
];

/** The icon that belongs to a view; with any other view the last one stays lit. */
const iconOfView = (): [view: ViewClass, icon: string][] => [
  [PanelwebCastMain, icons.Icon_Product],
  [HotInterationView, icons.Icon_Product],
  [CarInteractionView, icons.Icon_Product],
  [GomokuView, icons.Icon_Product],
  [FansInteractionView, icons.Icon_Product],
  [PanelCardView, icons.Icon_Card],
  [Panel_ConAndSoulMate, icons.Icon_SoulMate],
  [PanelMatchSelect, icons.Icon_Boss],
  [PanelMatchBattle, icons.Icon_Boss],
  [Panel_Equip, icons.Icon_EquipMain],
  [CompanyView, icons.Icon_JobAppoint],
  [PanelMainUI, icons.Icon_SceneChange],
  [PVEStageView, icons.Icon_SceneChange],
];

export const isView = (view: BaseView, ...classes: ViewClass[]) => classes.some(cls => view.constructor === cls);

export const iconOf = (view: BaseView) => iconOfView().find(([cls]) => isView(view, cls))?.[1];
