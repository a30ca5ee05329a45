import { eventKey } from '../../Common/Event/eventKey';
import type { EquipItemVo } from '../Package/EquipItemVo';

/** What the equipment tells its pages on the event bus; each name begins with the page that it is for. */
export const equipmentEvents = {
  MaintainInfoChange: eventKey('PanelEquipMaintain.EventMaintainInfoChange'),
  MaintainResult: eventKey<[succ: boolean]>('PanelEquipMaintain.EventMaintainResult'),
  GemstoneChange: eventKey('Panel_Gemstone.EventEquipGemstoneChange'),
  GemstoneSetSucc: eventKey('Popview_GemstoneLvUp.EventGemstoneSetSucc'),
  GemstoneLvUpSucc: eventKey('Popview_GemstoneLvUp.EventGemstoneLvUpSucc'),
  Refreshed: eventKey('Panel_EquipmentFresh.EventRefreshed'),
  Forged: eventKey('Panel_EquipForge.EventForged'),
  ComposeSelectEnd: eventKey<[target: EquipItemVo | null]>('Popview_EquipComposeSelect.EventComposeSelectEnd'),
  EquipCompose: eventKey<[succ: boolean, made: EquipItemVo | null]>('PanelEquipmentFuseNew.EventEquipCompose'),
};
