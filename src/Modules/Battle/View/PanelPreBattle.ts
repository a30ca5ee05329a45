import { getInstance } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import type { Label, Picture } from '../../../engine';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/GameStringUtil';
import { ConfigManager } from '../../Config/ConfigManager';
import { GrowSysManager } from '../../GrowSys/GrowSysManager';
import type { m_battle_enter_toc, p_battle } from '../../Net/Proto';
import { SoundManager } from '../../Sound/SoundManager';
import { BattleManager } from '../BattleManager';
import { BattleType } from '../enums';
import { nameOf, npcOf, sidesOf } from '../sides';

/** The face-off before a battle. */
export class PanelPreBattle extends ui.Battle.Panel_PreBattleUI {
  override onShow(toc: m_battle_enter_toc) {
    const { own, enemy } = sidesOf(toc);
    getInstance(BattleManager).followFaceOff(toc);
    this.ani1.play(0, false);
    getInstance(SoundManager).PlaySound(EnumSoundType.FightHit);
    showSide(own, this.myImg, this.myName, this.myPower);
    showSide(enemy, this.enemyImg, this.enemyName, this.enemyPower);

    // An examiner has the number of the title that is at stake.
    const isTest = toc.type === BattleType.promotion && !enemy.name;
    const title = isTest ? getInstance(ConfigManager).GetConfigByIdAync('prestige', enemy.id, 'prestige') : null;
    this.titleLayer.visible = !!title;
    if (title) this.titleName.text = `${title.title}${title.stage}晋升考核`;
  }
}

function showSide(side: p_battle, figure: Picture, name: Label, power: Label) {
  const body = npcOf(side)?.image ?? getInstance(GrowSysManager).getFashionBodyUrl(side.fashion, side.sex);
  getInstance(ImgLoader).SetImgSource(body, figure);
  name.text = nameOf(side);
  power.text = `人气：${GameStringUtil.GetMoneyFormatZh(side.power)}`;
}
