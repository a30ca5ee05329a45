import type { EnumHuntType } from './enums';

/** The button of one kind of treasure hunt. */
export class HuntBtnInfo {
  constructor(
    /** The role level from which it shows. */
    public showLv: number,
    public btnType: EnumHuntType,
    public btnName: string,
  ) {}
}
