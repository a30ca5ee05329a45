import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';
import { BossItemController } from './BossItemController';

/** The player hears the own blows, dealt and taken. */
export function hearBlow(from: number, to: number) {
  const ownPlace = BossItemController.instance?.getMainRoleItem()?.placeId;
  if (ownPlace === from || ownPlace === to) sounds().PlaySound(EnumSoundType.FightHit);
}
