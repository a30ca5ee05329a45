/*
 * Shows one stage of a chapter map and passes a tap on to `tapStage`. `SetData` keeps the row,
 * places the item and hands the star count to `UpdateStatus`, which derives pictures and
 * visibility from three things: lock, stars and stage type. A stage without a record counts as
 * having 0 stars.
 */
import { filters } from '../../../Manager/FiltersManager';
import * as ui from '../../../ui';
import { rowsOf } from '../../Config/rowsOf';
import type { checkpoint } from '../../Config/Tables';
import type { p_dungeon } from '../../Net/Proto';
import { isFight } from '../stageRows';
import { tapStage } from './tapStage';

/** A stage on the map of its chapter. */
export class StageItem extends ui.PVE.StageItemUI {
  config: checkpoint | null = null;
  isUnlock = false;
  readonly starList = [this.star1, this.star2, this.star3];

  constructor() {
    super();
    // Reads `config` at the moment of the tap, so the item opens the stage it was last given.
    this.icon.on('click', this, () => this.config && tapStage(this.config.id));
  }

  /** Without a row it hides. */
  SetData(config: checkpoint | null, data: p_dungeon | null, isLock: boolean) {
    this.config = config;
    this.isUnlock = !isLock;
    this.visible = !!config;
    if (!config) return;
    this.x = config.posX;
    this.y = config.posY;
    this.textName.text = config.stageName;
    const opponent = config.isBoss && rowsOf('Character').find(({ id }) => id === config.characterID);
    if (opponent) this.headImg.skin = opponent.head;
    this.UpdateStatus(config, data?.star ?? 0);
  }

  private UpdateStatus(config: checkpoint, stars: number) {
    const { isUnlock } = this;
    const isNext = isUnlock && !stars;
    this.icon.skin = iconOf(config);
    this.icon.filters = this.tzImg.filters = isUnlock ? null : [filters().GrayFilter];
    this.bossBg.visible = !!config.isBoss;
    this.bossBg.gray = !isUnlock;
    this.dgEff.visible = isNext;
    this.nextName.text = config.stageName;
    this.nextPlate.visible = isNext;
    this.namePlate.visible = !isNext;
    // At most one of `textName` and `secretName` shows. A locked plain fight keeps its name; a
    // locked boss or story gets the secret text instead. The next stage shows neither, as
    // `nextPlate` takes over.
    this.textName.visible = isUnlock ? !isNext : isFight(config) && !config.isBoss;
    this.secretName.text = isFight(config) ? '神秘首领' : '未知剧情';
    this.secretName.visible = !isUnlock && !this.textName.visible;
    this.starBox.visible = isUnlock && isFight(config) && stars > 0;
    for (const [i, star] of this.starList.entries()) {
      // With 2 stars, indices 0 and 1 are lit and 2 stays dark.
      star.skin = i < stars ? 'PVENew/star_light.png' : 'PVENew/star_dark.png';
    }
  }
}

function iconOf(config: checkpoint) {
  if (!isFight(config)) return 'PVENew/common_stage2.png';
  return config.isBoss ? 'PVENew/common_stage3.png' : 'PVENew/common_stage1.png';
}
