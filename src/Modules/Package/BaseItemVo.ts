import { set } from '../../engine';
import { Cfggoods } from '../Config/Cfggoods';
import type { goods } from '../Config/Tables';
import type { p_goods } from '../Net/Proto';
import { goodsRows } from './goodsRows';

/** An item: all fields of its row in the table `goods`, and the stack that the player holds of it. */
export class BaseItemVo extends Cfggoods {
  /** Absent where only the type counts. */
  m_pgoods: p_goods | null = null;

  get isBind(): boolean {
    return !!this.m_pgoods?.bind;
  }

  InitDataByCfg(row: goods) {
    set<Cfggoods>(this, row);
  }

  InitDataByID(typeId: number) {
    const row = goodsRows().get(typeId);
    if (row) this.InitDataByCfg(row);
  }

  /** The same stack again only brings its new count. */
  InitByPgoods(pgoods: p_goods) {
    if (this.m_pgoods?.id !== pgoods.id) this.InitDataByID(pgoods.type_id);
    this.m_pgoods = pgoods;
  }
}
