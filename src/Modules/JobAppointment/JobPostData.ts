import type { comp_career } from '../Config/Tables';
import type { p_comp_career } from '../Net/Proto';
import type { EnumDepartType } from './enums';

/** A post of a department, and who holds it. */
export class JobPostData {
  /** None until the server has told of the department. */
  p_comp_career: p_comp_career | null = null;

  constructor(
    readonly Cfg: comp_career,
    readonly DepartType: EnumDepartType,
  ) {}

  get unitID(): number {
    return this.Cfg.unit_id;
  }

  get PostID(): number {
    return this.Cfg.career_id;
  }

  /** 0 for nobody. */
  get cardId(): number {
    return Math.max(0, this.p_comp_career?.card_id ?? 0);
  }
}
