import { getInstance } from '../../../Common';
import { EnumSoundType } from '../../Common/enums';
import { SoundManager } from '../../Sound/SoundManager';
import { BossItemController } from './BossItemController';

/** The player hears the own blows, dealt and taken. */
export function hearBlow(from: number, to: number) {
  const ownPlace = BossItemController.instance?.getMainRoleItem()?.placeId;
  if (ownPlace === from || ownPlace === to) getInstance(SoundManager).PlaySound(EnumSoundType.FightHit);
}
