import { loadPicture } from '../../../../Core/Loader/ImgLoader';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type * as ui from '../../../../ui';
import { CommonEnum } from '../../../Common/CommonEnum';
import { Global } from '../../../Common/Global';
import type { guild_sign } from '../../../Config/Tables';
import { Tips } from '../../../TipAlert/Tips';
import { guilds } from '../../GuildManager';
import { model } from '../shared';

type Cell = ui.Guild.Panel_GuildSignInUI.listView;

const plainPicture = 'res/Image/Guild/ghqd_002.png';
const pictures: Record<number, string | undefined> = {
  2: 'res/Image/Guild/ghqd_003.png',
  3: 'res/Image/Guild/ghqd_004.png',
};

const priceOf = (row: guild_sign) => row.consume[0] ?? [0, 0];

/** One way to sign in. */
export class GuildSignRender extends BaseItemRender<Cell> {
  private row: guild_sign | null = null;

  constructor(cell: Cell) {
    super(cell);
    cell.getBtn.on('click', this, this.getBtnHd);
  }

  SetData(row: guild_sign) {
    const cell = this.nodeItem;
    const [money, amount] = priceOf(row);
    const maySign = guilds().canSign();
    const isSigned = !maySign && guilds().RoleGuildInfo?.sign_id === row.id;
    this.row = row;
    cell.labTitle.text = row.name;
    cell.moneyIcon.skin = CommonEnum.MoneyImgByType(money);
    cell.labCoin.text = String(amount);
    loadPicture(cell.titleImg, pictures[row.id] ?? plainPicture);
    cell.itemList.show(row.reward);
    cell.signImg.visible = isSigned;
    cell.getBtn.visible = cell.cost.visible = !isSigned;
    cell.getBtn.disabled = !maySign;
  }

  getBtnHd() {
    if (!this.row) return;
    const [money, amount] = priceOf(this.row);
    if (Global.IsMoneyEnough(money, amount)) model().GuildSignTos(this.row.id);
    else Tips.ShowTip(`${CommonEnum.MoneyCnByType(money)}不足`);
  }
}
