import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { banquets } from '../../Boss/BossManager';
import { BossModel } from '../../Boss/BossModel';
import { BanquetType } from '../../Boss/enums';
import { banquetRow, bossRow } from '../../Boss/lookups';
import { BanquetCounter } from '../../Boss/View/BanquetCounter';

/** The islands that can be reached from the harbour, and their guests. */
export class PageLandSelect extends ui.ParadiseLand.Page_LandSelectUI {
  readonly counter = new BanquetCounter(this, {
    guestOf: bossId => {
      const row = bossRow(bossId);
      return row && { ...row, drops: row.dropTypeIds };
    },
    onBanquetSelected: ({ name, desc = '' }) => {
      this.txt_island.text = name;
      this.txt_tip.text = desc;
      this.box_tip.visible = !!desc;
    },
    go: ({ id }, [smId, , shipId], bossId) => banquets().enterBanquet(id, smId, 0, shipId, false, bossId),
  });

  /** What was chosen at an earlier showing is forgotten. */
  override onShow(banquetId?: number, bossId?: number) {
    const { counter } = this;
    counter.open(() => {
      counter.curBanquet = banquetRow(banquetId);
      counter.curBossId = bossId ?? null;
      getInstance(BossModel).getBanquetListTos(BanquetType.paradiseLand);
      counter.showKind(BanquetType.paradiseLand);
    });
  }

  override onHide() {
    this.counter.close();
  }

  override onDispose() {
    this.counter.stopListening();
  }
}
