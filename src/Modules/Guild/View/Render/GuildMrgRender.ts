import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type * as ui from '../../../../ui';

type Cell = ui.Guild.Panel_GuildMrgMemberUI.mrgList;

export interface MemberOption {
  /** The job to give, or `impeachment`. */
  id: number;
  btnName: string;
  label: string;
  icon: string;
}

/** One thing that can be done with a member. */
export class GuildMrgRender extends BaseItemRender<Cell> {
  private option: MemberOption | null = null;

  constructor(cell: Cell, [[choose]]: [[(option: MemberOption) => void]]) {
    super(cell);
    cell.btnRm.on('click', this, () => this.option && choose(this.option));
  }

  SetData(option: MemberOption) {
    const { btnRm, labMember, imgJob } = this.nodeItem;
    this.option = option;
    btnRm.label = option.btnName;
    labMember.text = option.label;
    imgJob.skin = option.icon;
  }
}
