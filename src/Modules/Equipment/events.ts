/** What the equipment tells its pages on the event bus; each name begins with the page that it is for. */
export const equipmentEvents = {
  MaintainInfoChange: 'PanelEquipMaintain.EventMaintainInfoChange',
  MaintainResult: 'PanelEquipMaintain.EventMaintainResult', // [succ]
  GemstoneChange: 'Panel_Gemstone.EventEquipGemstoneChange',
  GemstoneSetSucc: 'Popview_GemstoneLvUp.EventGemstoneSetSucc',
  GemstoneLvUpSucc: 'Popview_GemstoneLvUp.EventGemstoneLvUpSucc',
  EquipCompose: 'PanelEquipmentFuseNew.EventEquipCompose', // [true, the new piece or null]
};
