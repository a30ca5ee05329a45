import { Dictionary, ObjectUtil } from '../../Common';
import { TopBarType } from './TopBarType';

/** What of the HUD shows with a view. */
export class MenuVo {
  private static rows = new Dictionary<MenuVo>();

  constructor(
    /** The key of the view's class. */
    readonly viewName: string,
    readonly tIsShowBottomBtns: boolean,
    readonly tIsShowUpMoneyView: boolean,
    readonly topBarType: TopBarType,
    readonly showChat: boolean,
    readonly showTeam: boolean,
  ) {}

  static add(cls: Function, bottom = false, up = true, upType = TopBarType.showBack, chat = false, team = false) {
    const viewName = ObjectUtil.getClsName(cls);
    MenuVo.rows.set(viewName, new MenuVo(viewName, bottom, up, upType, chat, team));
  }

  static get(viewName: string | null): MenuVo | null {
    return MenuVo.rows.get(viewName);
  }
}
