import { Sex } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { growth } from '../../GrowSys/GrowSysManager';
import { GetBizUnitRoleID, type p_biz_unit } from './records';

const businessSuit = 12;
const usualHero = 10001;

/** Somebody in the contest, as the screens show them. */
export class RoleData {
  name = '';
  sex = 0;
  /** Negative for a robot. */
  roleID = 0;
  titleID = 0;
  fashionID = 0;
  heroID = 0;
  /** The names of the figure's actions end with it: "idle_<head>". */
  roleHeadID = '';
  bizUnit: p_biz_unit | null = null;

  InitSelf(): this {
    const { sex, title_id, hero_id } = Global.role_base;
    this.name = Global.role_name;
    this.sex = sex;
    this.roleID = Global.role_id;
    this.titleID = title_id;
    this.fashionID = businessSuit;
    return this.setHero(hero_id);
  }

  /** A unit without a hero is given the usual one, and his sex. */
  InitBy_BizUnit(unit: p_biz_unit): this {
    this.bizUnit = unit;
    this.name = unit.name;
    this.sex = unit.sex;
    this.roleID = GetBizUnitRoleID(unit);
    this.titleID = unit.title_id;
    this.fashionID = unit.fashion_id;
    if (unit.hero_id <= 0) {
      unit.hero_id = usualHero;
      unit.sex = Sex.man;
    }
    return this.setHero(unit.hero_id);
  }

  private setHero(heroID: number): this {
    this.heroID = heroID;
    this.roleHeadID = growth().getHeadByHeroId(heroID);
    return this;
  }
}
