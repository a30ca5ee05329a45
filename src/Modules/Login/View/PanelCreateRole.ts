/*
 * Builds a new character and sends it to the server. Showing the panel picks a sex, which draws a
 * name, fills the skin list and picks one of its skins; taps on the sex buttons, the dice, the
 * arrows or an icon go through the same methods. Sex and selectId are the shared state: the list
 * items read them through `login().view`, so both must be set before the list is drawn. The create
 * button checks the name and sends everything through LoginModel.
 */
import { clamp, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Loader } from '../../../Core/Loader/Loader';
import { set, type TapEvent, Tween } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { TimerManager } from '../../../Manager/TimerManager';
import * as ui from '../../../ui';
import { Sex } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { faultInName } from '../../Common/texts/roleNames';
import { config } from '../../Config/ConfigManager';
import { rowsOf } from '../../Config/rowsOf';
import { sdk } from '../../GameSDK/SDKManager';
import { ShareExtInfo } from '../../GameSDK/ShareExtInfo';
import { Tips } from '../../TipAlert/Tips';
import { login } from '../LoginManager';
import { LoginModel } from '../LoginModel';
import { RoleIconItem } from './RoleIconItem';

/** The starting skins, rows of the fashions. */
const skins = { first: 1001, last: 1004 };

/**
 * A whole number from 0 to count - 1, so `random(4)` gives 0, 1, 2 or 3 and fits as an array
 * index.
 */
const random = (count: number) => Math.floor(Math.random() * count);

/** A new player chooses who to be: sex, clothes and name. */
export class PanelCreateRole extends ui.Login.Panel_CreatRoleNewUI {
  declare skinList: ListOf<RoleIconItem>;

  override cachTime = 0;
  cfgLeng = rowsOf('RoleName').length;
  sex = Sex.man;
  /** The chosen skin. */
  selectId = skins.first;
  /**
   * Key of the waiting preload timer, kept so that onDispose can cancel it.
   */
  dlayTimerKey: number | null = null;
  preloadResList: string[] = [];
  /** The picture of who was chosen last. */
  private figure = '';

  constructor() {
    super();
    BaseItemRender.setListHandler(this.skinList, RoleIconItem);
    this.btn_create.on('click', this, this.OnBtnEnter);
    this.img_radom.on('click', this, this.OnRandomName);
    this.bMan.on('click', this, this.OnChangeSex, [Sex.man]);
    this.bGril.on('click', this, this.OnChangeSex, [Sex.girl]);
    this.vipbtnL.on('click', this, this.ArrowHd);
    this.vipbtnR.on('click', this, this.ArrowHd);
    // A tap cheers once without looping; the handler on the next line then brings the figure back
    // to idle, as it does after the clip that bringToLife plays.
    this.living.on('click', this.living, () => this.living.play('cheer', false));
    this.living.on('stopped', this.living, () => this.living.play('idle'));
    // The icons of the skin list look up this panel here, so it must be set before the list gets
    // its rows in OnChangeSex.
    login().view = this;
  }

  override onShow() {
    sdk().CreatRoleEvent(Global.ServerId!);
    this.preloadResList = [...ui.Player.Panel_GuideUI.UiRes];
    this.dlayTimerKey = getInstance(TimerManager).SetTimeOut(this.preloadRes, 1.5, this);
    // About four times in ten a man, otherwise a girl. This call also fills the name, the list and
    // the figure, which are empty until then.
    this.OnChangeSex(Math.random() > 0.6 ? Sex.man : Sex.girl);
    this.arrive.play();
  }

  override onHide() {
    // OnBtnEnter switches the button off when it sends; a panel that is shown again needs it back.
    this.btn_create.mouseEnabled = true;
  }

  override onDispose() {
    // Without this the timer could still start the preload after the panel is gone.
    getInstance(TimerManager).RemoveTimerOut(this.dlayTimerKey);
    // A newer panel may have registered itself already, and its entry must stay.
    if (login().view === this) login().view = null;
  }

  /** For the tutorial that follows. */
  preloadRes() {
    getInstance(Loader).load(this.preloadResList, 'creatRolePreLoadRes');
  }

  OnChangeSex(sex: Sex) {
    // Sex comes first, because the name, the icons and the figure below all depend on it.
    this.sex = sex;
    this.bManSelImg.visible = sex === Sex.man;
    this.bGrilSelImg.visible = sex === Sex.girl;
    this.OnRandomName();
    this.skinList.array = config().GetConfigListByIdAync('fashion', 0, 'isDisplay');
    // Picks among the first four rows, so the list needs at least four. The figure changes even if
    // the same skin comes up, since its path depends on the sex too.
    this.chooseSkin(this.skinList.array[random(4)].id);
  }

  OnRandomName() {
    // Row 0 is never asked for: a draw of 0 becomes 1.
    const draw = () => config().GetConfigByIdAync('RoleName', random(this.cfgLeng) || 1);
    const second = draw();
    let first = draw();
    // Some rows have no first name, so it draws until one has. A missing row ends the loop, and
    // that part of the name stays empty.
    while (first && !first.FirstName) first = draw();
    this.input_name.text = `${first?.FirstName ?? ''}${second?.[this.isMan ? 'SecondNameMan' : 'SecondNameGril'] ?? ''}`;
  }

  ArrowHd({ currentTarget }: TapEvent) {
    const id = this.selectId + (currentTarget === this.vipbtnL ? -1 : 1);
    // Clamping keeps the id within the starting skins: one step left of 1001 gives 1000, which
    // becomes 1001 again.
    this.chooseSkin(clamp(id, skins.first, skins.last));
  }

  chooseSkin(id: number) {
    if (!id) return;
    // Must be set before the refresh, since each icon compares its own id with selectId to show
    // its mark.
    this.selectId = id;
    this.chooseIcon();
    this.skinList.refresh();
    this.checkArrowImg();
  }

  chooseIcon() {
    const row = config().GetConfigByIdAync('fashion', this.selectId);
    const figure = `res/Image/Role/${this.isMan ? row?.manFigure : row?.girlFigure}.png`;
    this.skinName.text = row?.name ?? '';
    // Choosing the same figure again changes nothing, so it neither loads nor animates a second
    // time.
    if (!row || this.figure === figure) return;
    this.figure = figure;
    loadPicture(this.skNode, figure, () => this.presentFigure());
    this.bringToLife(this.isMan ? row.manSK : row.girlSK);
  }

  private presentFigure() {
    // Shrinks the figure first, so that the tween has a way to go from 0.9 to 1 even when the last
    // one was cut short.
    set(this.doll, { scaleX: 0.9, scaleY: 0.9 });
    Tween.to(this.doll, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut', replace: true });
    this.change.play();
  }

  /** The picture stands in until the figure that moves is there, which then waves. */
  private bringToLife(url: string) {
    const { living, skNode } = this;
    const show = (isAlive: boolean) => {
      living.visible = isAlive;
      skNode.visible = !isAlive;
    };
    show(false);
    living.load(url, () => {
      // If the moving figure failed to load, `ready` is false and the still picture stays.
      show(living.ready);
      living.play('jieshao', false);
    });
  }

  checkArrowImg() {
    this.vipbtnL.visible = this.selectId !== skins.first;
    this.vipbtnR.visible = this.selectId !== skins.last;
  }

  OnBtnEnter() {
    const name = this.input_name.text;
    const mistake = faultInName(name);
    if (mistake) {
      Tips.ShowTip(mistake);
      this.input_name.focus = true;
      return;
    }
    const hero = config().GetConfigByIdAync('CreateRole', this.isMan ? 10001 : 20001);
    // Blocks a second tap, which would send another request to create a role.
    this.btn_create.mouseEnabled = false;
    Global.roleSex = this.sex;
    getInstance(LoginModel).CreateRoleTos(name, this.sex, hero!.id, this.findInviter(), this.selectId);
  }

  /** Whoever shared the game with this player. */
  private findInviter(): string {
    const ticket = sdk().wxRaloLoginInfo?.shareTicketRalo;
    if (!ticket) return '';
    try {
      const { su, extRalo } = JSON.parse(ticket);
      // An invitation without a readable share id counts as 0.
      login().in_shareId = ShareExtInfo.decode(extRalo)?.shareId ?? 0;
      return String(su ?? '');
    } catch {
      // A ticket that is not valid JSON must not stop the player from creating a role; it just
      // counts as no inviter.
      return '';
    }
  }

  private get isMan() {
    return this.sex === Sex.man;
  }
}
