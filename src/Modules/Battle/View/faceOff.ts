import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label, Picture } from '../../../engine';
import type * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { prestige } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import type { p_battle } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { nameOf, npcOf, type Sides } from '../sides';

/** For a screen with the layout `FaceOff`. `title` is the one that a promotion test is about. */
export function showFaceOff(view: ui.Battle.Panel_PreBattleUI, { own, enemy }: Sides, title?: prestige | null) {
  view.ani1.play(0, false);
  sounds().PlaySound(EnumSoundType.FightHit);
  showSide(own, view.myImg, view.myName, view.myPower);
  showSide(enemy, view.enemyImg, view.enemyName, view.enemyPower);
  view.titleLayer.visible = !!title;
  if (title) view.titleName.text = `${title.title}${title.stage}晋升考核`;
}

function showSide(side: p_battle, figure: Picture, name: Label, power: Label) {
  const body = npcOf(side)?.image ?? growth().getFashionBodyUrl(side.fashion, side.sex);
  loadPicture(figure, body);
  name.text = nameOf(side);
  power.text = `人气：${GameStringUtil.GetMoneyFormatZh(side.power)}`;
}
