import { sumOf } from '../../Common';
import { set } from '../../engine';
import type { Attribute, equip, goods, Price } from '../Config/Tables';
import { equipment } from '../Equipment/EquipmentManager';
import { p_equip, type p_kvi } from '../Net/Proto';
import { BaseItemVo } from './BaseItemVo';

/** A piece of equipment. What the tables `goods` and `equip` both say, `goods` decides. */
export class EquipItemVo extends BaseItemVo {
  /** Absent where only the type counts. */
  m_pequip: p_equip | null = null;
  /** The part on which it is worn. */
  pos = 0;
  star = 0;
  /** The role level that it takes to wear it. */
  level = 0;
  /** Whom it fits; 0 for everyone. */
  sex = 0;
  /** Its stage, shown as "阶". */
  step = 0;
  /** What recycling it gives. */
  recyc: Price[] = [];
  /** What it counts in the store of the guild. */
  score = 0;
  /** Above 0 when it can be composed into a better one. */
  compound = 0;
  basicAttr: Attribute[] = [];
  /** The worth of its base attributes. */
  power = 0;

  /** A piece to look at, which nobody owns. */
  static ofType(typeId: number): EquipItemVo {
    const piece = new EquipItemVo();
    piece.m_pequip = new p_equip();
    piece.InitDataByID(typeId);
    return piece;
  }

  get equipId(): number {
    return this.m_pequip?.id ?? 0;
  }

  override get isBind(): boolean {
    return !!this.m_pequip?.bind;
  }

  get ext_attrs(): p_kvi[] {
    return this.m_pequip?.ext_attrs ?? [];
  }
  set ext_attrs(attributes: p_kvi[]) {
    if (this.m_pequip) this.m_pequip.ext_attrs = attributes;
  }

  InitByPequip(pequip: p_equip) {
    if (this.m_pequip?.id !== pequip.id) this.InitDataByID(pequip.cfg_id);
    this.m_pequip = pequip;
  }

  override InitDataByCfg(row: goods) {
    const equipRow = equipment().getEquipmentCfg(row.id);
    if (equipRow) this.initEquipData(equipRow);
    super.InitDataByCfg(row);
  }

  private initEquipData(row: equip) {
    const { pos, star, color, level, sex, step, recyc, score, compound, base_attrs } = row;
    set<EquipItemVo>(this, { pos, star, color, level, sex, step, recyc, score, compound });
    this.basicAttr = base_attrs;
    this.power = sumOf(base_attrs, ([effect, value]) => equipment().calPower(effect, value));
  }
}
