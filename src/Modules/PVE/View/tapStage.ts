import { getInstance } from '../../../Common';
import { Tips } from '../../TipAlert/Tips';
import { PVEManager } from '../PVEManager';

/** What a tap on a stage of the map does. */
export function tapStage(stageId: number) {
  const stages = getInstance(PVEManager);
  if (stages.CheckStageIsLocked(stageId)) Tips.ShowTip('未解锁');
  else stages.pVEStageView?.ShowStageInfo(stageId);
}
