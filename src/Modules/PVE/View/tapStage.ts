import { Tips } from '../../TipAlert/Tips';
import { stages } from '../PVEManager';

/** What a tap on a stage of the map does. */
export function tapStage(stageId: number) {
  if (stages().CheckStageIsLocked(stageId)) Tips.ShowTip('未解锁');
  else stages().pVEStageView?.ShowStageInfo(stageId);
}
