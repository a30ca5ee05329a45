/*
 * Shows a player's profile on three tabs, one box at a time. The equipment is laid out once in
 * `onInit`, while the texts and pictures of a tab are filled in from `roleInfo` whenever it is
 * shown. `changePage` guards the tabs: without a soul mate or a car the player gets a tip, and the
 * tab bar goes back to the page that is still open.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, type Picture, SkeletonPlayer, set } from '../../../engine';
import * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import { rowsOf } from '../../Config/rowsOf';
import { EquipItem } from '../../Equipment/View/EquipItem';
import type { p_equip, p_equip_pos, p_info } from '../../Net/Proto';
import { EquipItemVo } from '../../Package/EquipItemVo';
import { EnumTipBtnType } from '../../Package/enums';
import { Figure } from '../../Player/View/Figure';
import { Tips } from '../../TipAlert/Tips';

/**
 * The numbers serve as indexes of the tab bar and of `box0` to `box2`, so the order has to agree
 * with both.
 */
enum Page {
  Role,
  SoulMate,
  Car,
}

const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

/** All that another player shows off: the role with its equipment, the soul mate and the car. */
export class RoleDetailView extends ui.RoleInfo.Panel_RoleDetailUI {
  roleInfo: p_info;
  readonly figure = this.img_fashion.addChild(set(new Figure(false), { x: -10, y: -130, ...scaled(0.65) }));
  readonly soulMate = this.smSkContainer.addChild(set(new SkeletonPlayer(), scaled(0.65)));
  /**
   * The page on view. It changes only after the checks in `changePage`, so it is a page that may
   * be shown.
   */
  private page = Page.Role;

  override onInit(roleInfo: p_info, pieces: p_equip[] | null, parts: p_equip_pos[] | null) {
    this.roleInfo = roleInfo;
    this.btn_close.on('click', this, this.close, [true]);
    this.tabBar.selectHandler = page => this.changePage(page);
    // Of two pieces on one part, the last counts.
    const worn = new Map(pieces?.map(piece => [piece.pos_id, piece]));
    // Parts are numbered from 1 but listed from 0: the piece on part 3 goes with `parts[2]`, or
    // with null if the list is shorter or missing.
    for (const [part, piece] of worn) this.showPiece(piece, parts?.[part - 1] ?? null);
  }

  override onShow() {
    this.showPage();
  }

  private changePage(page: Page) {
    const { name, beauty_id, car_id } = this.roleInfo;
    if (page === Page.SoulMate && !beauty_id) return this.stay(`${name}未拥有知己`);
    if (page === Page.Car && !car_id) return this.stay(`${name}未拥有豪车`);
    this.page = page;
    this.showPage();
  }

  private stay(reason: string) {
    Tips.ShowTip(reason);
    // `page` still holds the old page here, because the refusal comes before it is set.
    this.tabBar.selectedIndex = this.page;
  }

  private showPage() {
    const { page } = this;
    // Exactly one box matches, so the other two are hidden on each change.
    for (const [index, box] of [this.box0, this.box1, this.box2].entries()) box.visible = index === page;
    this.bgImg.skin = page === Page.Car ? 'RoleInfo/player_04.png' : 'RoleInfo/player_01.png';
    if (page === Page.Role) this.showRole();
    else if (page === Page.SoulMate) this.showSoulMate();
    else this.showCar();
  }

  private showRole() {
    const { name, level, power, guild, sex, skin } = this.roleInfo;
    this.textName.text = name;
    this.textLevel.text = `Lv.${level}`;
    this.textPower.text = String(power);
    this.textGuild.text = guild || '无';
    this.figure.setOtherRoleData(sex, skin);
  }

  /** A piece that isn't worn has no slot. */
  private showPiece(piece: p_equip, part: p_equip_pos | null) {
    const slot: Box | null = this.box_defaultItem.findChild(`equipmentSlot${piece.pos_id}`);
    if (!slot) return;
    // What the empty slot shows is hidden before the cell is added; the other way round, the cell
    // would be hidden with it.
    for (const outline of slot.children) outline.visible = false;
    const item = new EquipItemVo();
    item.InitByPequip(piece);
    const cell = slot.addChild(set(new EquipItem(), { x: 60, y: 60, ...scaled(0.8) }));
    const { Change, Wear, Recycle, Compose, Use, Sell } = EnumTipBtnType;
    cell.tipBtnArgs = [Change, Wear, Recycle, Compose, Use, Sell];
    // Whether the player could wear it doesn't matter here.
    cell.CommonItem.showSexBan = false;
    cell.SetEquip(item, 1, false, false);
    cell.SetEquipPos(part);
  }

  private showSoulMate() {
    const { name, beauty_id, beauty_skin, beauty_star, beauty_level, beauty_total_charm } = this.roleInfo;
    const row = config().GetConfigByIdAync('beauty', beauty_id);
    // She can have more stars than her fashion has rows.
    const fashion = rowsOf('beauty_skin').findLast(({ id, star }) => id === beauty_skin && star <= beauty_star);
    // Falls back from the fashion's skeleton to the soul mate's default one, and then to no url.
    // `findLast` takes the last row that fits, so the rows of a fashion must stand in rising order
    // of stars: with rows for 1, 3 and 5 stars, a soul mate of 4 gets the row for 3.
    this.soulMate.url = fashion?.skeleton ?? row?.defaultSkeleton ?? '';
    for (const [index, star] of (this.smStar.children as Picture[]).entries()) {
      // With 3 stars, the pictures at 0, 1 and 2 are lit and the rest are dim. Stars beyond the
      // number of pictures don't show.
      star.skin = index < beauty_star ? 'Common/card_star.png' : 'Common/card_star2.png';
    }
    // The first name is the owner's, the second the soul mate's own.
    this.textSmName.text = name;
    this.textSmName2.text = row?.name ?? '';
    this.textSmLevel.text = String(beauty_level);
    this.textSmCharm.text = String(beauty_total_charm);
  }

  private showCar() {
    const { name, car_id, car_level, car_power } = this.roleInfo;
    const row = config().GetConfigByIdAync('car', car_id);
    // A car without a row in the table gives null for the picture and an empty name, while the
    // owner, level and power still show.
    loadPicture(this.carImg, row?.img ?? null);
    this.carName.text = row?.name ?? '';
    this.carOwner.text = name;
    this.carLevel.text = `Lv.${car_level}`;
    this.carPower.text = String(car_power);
  }
}
