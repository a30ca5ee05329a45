/*
 * Renders one title in a list cell and sends the player's choice to the server through
 * `GrowSysModel`. `SetData` works out the state of the title from `growth()`, shows the matching
 * buttons and starts the countdown, which then renews itself each second. The cell can be given
 * another title at any time, so both the click handlers and the countdown go by the current `id`.
 */
import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Box, Label, List, Picture, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { filters } from '../../../Manager/FiltersManager';
import { Global } from '../../Common/Global';
import { fitList } from '../../Common/lists/fitList';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { title } from '../../Config/Tables';
import { equipment } from '../../Equipment/EquipmentManager';
import { growth } from '../GrowSysManager';
import { GrowSysModel } from '../GrowSysModel';

const day = 86400;

/** A title with its bonuses, and what the player can do with it. */
export class TitleItem extends BaseItemRender {
  private readonly img_title: Picture = this.nodeItem.findChild('img_title');
  private readonly txt_getway: Label = this.nodeItem.findChild('txt_getway');
  private readonly txt_leftTime: Label = this.nodeItem.findChild('txt_leftTime');
  private readonly attrList: List<number[], Sprite> = this.nodeItem.findChild('attrList');
  private id = 0;

  constructor(cell: Box) {
    super(cell);
    const model = getInstance(GrowSysModel);
    // Reads `id` at the moment of the click. The handlers are attached once per cell, before any
    // title is set.
    cell.findChild('btn_active').on('click', this, () => model.activeTilteTos(this.id));
    cell.findChild('btn_use').on('click', this, () => model.setMainTitleTos(this.id));
    cell.findChild('btn_unUse').on('click', this, () => model.setMainTitleTos(0));
    BaseItemRender.setListHandler(this.attrList, (line, [effect, value]) => {
      line.findChild<Label>('txt_attrName').text = equipment().getAttrCfg(effect)?.name ?? '';
      line.findChild<Label>('txt_attrValue').text = `+${value}`;
    });
  }

  SetData({ id, res, attrs, getway }: title) {
    const held = growth().getTitleInfo(id);
    const waits = growth().checkTitleCanActive(id);
    // Three cases follow from `held`: null shows how to get the title, held but not active offers
    // neither wearing nor taking off, and active offers one of the two.
    const isWorn = !!held?.active && id === growth().curTitleId;
    const shown = {
      btn_active: waits,
      img_redPoint: waits,
      btn_use: !!held?.active && !isWorn,
      btn_unUse: isWorn,
      img_flag: isWorn,
      txt_getway: !held,
      txt_leftTime: !!held?.etime,
    };
    // The keys of `shown` are names of child nodes, so renaming a node in the layout means
    // renaming its key.
    for (const [name, visible] of Object.entries(shown)) this.nodeItem.findChild(name).visible = visible;

    // Must be set before `countDown`, which looks up the end time by it.
    this.id = id;
    loadPicture(this.img_title, res);
    filters().SpriteShowGrayFilter(!held, this.img_title);
    this.txt_getway.text = getway;
    this.attrList.array = attrs;
    fitList(this.attrList, 1);
    // Centres the list by its height, and so has to follow `fitList`. A cell 100 high with a list
    // of 60 puts it at 20.
    this.attrList.y = (this.nodeItem.height - this.attrList.height) / 2;
    this.countDown();
  }

  private countDown() {
    const { timer } = this.nodeItem;
    const end = growth().getTitleInfo(this.id)?.etime ?? 0;
    // Never below 0, so a title that has run out shows zero and ends the ticking.
    const left = Math.max(0, Math.floor(end - Global.GetServerTime()));
    // With 90000 seconds left, this gives 1 day and passes the remaining 3600 to `toTime`.
    this.txt_leftTime.text = `${Math.floor(left / day)}天${TimeUtil.toTime(left % day)}`;
    // `SetData` may call this while a tick is still pending. Stopping that one first keeps a
    // single countdown per cell.
    timer.stop(this, this.countDown);
    if (left) timer.after(1000, this, this.countDown);
  }

  override onDispose() {
    // The countdown sets itself up again on each tick, so it would otherwise outlive the cell
    // until the time had run out.
    this.nodeItem.timer.stop(this, this.countDown);
  }
}
