import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { checkpoint } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import { Alert } from '../../TipAlert/Alert';

/** Goes on at once, unless the player is weaker than the stage recommends: then only when the player insists. */
export function warnIfWeak({ recommendExec }: checkpoint, goOn: () => void) {
  const { fightPoint } = growth();
  if (fightPoint >= recommendExec) return goOn();
  const own = GameStringUtil.GetMoneyFormatZh(fightPoint);
  Alert.ShowAlert(`您当前的人气为${own}，以您当前的人气继续挑战可能会失败，您确定继续挑战吗?`, goOn);
}
