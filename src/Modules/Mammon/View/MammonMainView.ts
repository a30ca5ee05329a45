/*
 * Shows one chosen god with his five positions, his combined effects and the state of his
 * blessing, above a list from which another can be picked. `selectedIndex` is the state that the
 * drawing starts from: `select` changes it, and `updateView` redraws the list, the slot counter
 * and the chosen god from the temple's data. Clicks on boxes and buttons open other views or send
 * requests through the model. Their results come back as bus events, which redraw the screen.
 */
import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Box, Label, List, Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { EnumSoundType } from '../../Common/enums';
import { describeEffect } from '../../Common/texts/describeEffect';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { rowsOf } from '../../Config/rowsOf';
import type { mammon } from '../../Config/Tables';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { MammonManager, temple } from '../MammonManager';
import { EquipMammonView } from './EquipMammonView';
import { MammonComposeView } from './MammonComposeView';
import { MammonTipView, wornButtons } from './MammonTipView';
import { model, onRowClick, showGod, showHelp, socketsOf } from './pieces';
import { UnlockSlotView } from './UnlockSlotView';

const helpRow = 212;

/**
 * One line of the effect list: what the god gives under this key, and beside it the sum from his
 * components.
 */
interface EffectEntry {
  key: number;
  mammonValue: number;
  compValue: number;
}

/** The god's own effects first, then those that only his components have. */
function combinedEffects(godId: number): EffectEntry[] {
  const own = temple().getMammonEffect(godId);
  // Fresh entries are built because the loop below adds to them; the temple's own records stay
  // untouched.
  const entries = own.map(({ key, value }) => ({ key, mammonValue: value, compValue: 0 }));
  for (const { effect } of temple().getMammonComponents(godId)) {
    for (const { key, value } of effect) {
      // With 10 from the god and components giving 3 and 4 under the same key, the entry ends as
      // 10 and 7. A key that the god lacks starts a new entry with 0 for him.
      const entry = entries.find(entry => entry.key === key);
      if (entry) entry.compValue += value;
      else entries.push({ key, mammonValue: 0, compValue: value });
    }
  }
  return entries;
}

function drawEffect(row: Box, { key, mammonValue, compValue }: EffectEntry) {
  // `describeEffect` gives a name and a value text. The name is taken here once; the next line
  // needs only the value.
  [row.findChild<Label>('textName').text, row.findChild<Label>('textNum').text] = describeEffect(key, mammonValue);
  row.findChild<Label>('textNum2').text = `+${describeEffect(key, compValue)[1]}`;
}

class MammonItemRender extends BaseItemRender {
  SetData({ cfg, selected }: { cfg: mammon; selected: boolean }) {
    const cell = this.nodeItem;
    cell.findChild('selectImg').visible = selected;
    cell.findChild<Label>('textName').text = cfg.name;
    cell.findChild<Label>('textScore').text = GameStringUtil.getAttributePower(cfg.effect);
    cell.findChild('activeBox').visible = temple().isMammonActivated(cfg.id);
    cell.findChild('imgRedPoint').visible = temple().checkRedPointByMammon(cfg.id);
    showGod(cfg, cell.findChild('imgIconBase'), cell.findChild('imgIcon'), cell.findChild('imgName'));
  }
}

const addFilm = (parent: Sprite) => parent.addChild(Animator.getAnimator(null, false));

/**
 * Visibility and playback change together, so a hidden film doesn't go on running.
 */
function loop(film: Animator, action: string, isOn: boolean) {
  film.visible = isOn;
  if (isOn) film.showAction('Mammon', action);
  else film.stop();
}

/** The temple: the chosen god amid his five positions, and all gods in a row below. */
export class MammonMainView extends ui.Mammon.Panel_MammonMainUI {
  /**
   * `declare` only narrows the type. A real field could be initialised after the base constructor
   * and wipe out the list it had set.
   */
  declare mammonList: ListOf<MammonItemRender>;
  declare effectList: List<EffectEntry, Box>;
  selectedIndex = 0;
  private readonly mammonCfgs = rowsOf('mammon');
  /**
   * Sockets count from 0, the god's positions from 1.
   */
  private readonly sockets = socketsOf(this, index => this.onBoxClick(index + 1));
  private readonly guangAni = addFilm(this.guangMovieContainer);
  private readonly baoAni = addFilm(this.baoMovieContainer);
  /**
   * Reads `sockets`, so it must stay below that field. Film i belongs to socket i.
   */
  private readonly lineAnis = this.sockets.map(({ box }) => addFilm(box.findChild('movieContainer')));
  /** To tell whether an update brings the blessing of the god who shows. */
  private showsBlessed = false;

  /**
   * Undefined if the table has no gods, which is why `onShow` closes the view before anything
   * reads it.
   */
  get selectedMammon(): mammon {
    return this.mammonCfgs[this.selectedIndex];
  }

  override onInit() {
    BaseItemRender.setListHandler(this.mammonList, MammonItemRender);
    onRowClick(this.mammonList, (_god, index) => this.select(index));
    BaseItemRender.setListHandler(this.effectList, drawEffect);
    this.baoAni.on('complete', this, () => (this.baoAni.visible = false));
    this.btnReturn.on('click', this, this.close, [true]);
    this.btnHelp.on('click', this, () => showHelp('财神庇佑说明', helpRow));
    this.btnUnlockSlot.on('click', this, () => views().popView(UnlockSlotView));
    this.btnCompose.on('click', this, () => views().popView(MammonComposeView));
    // Positions run from 1 to 5, so 0 opens the bag without naming one of them.
    this.btnPackage.on('click', this, this.openBag, [0]);
    this.btnUnequipAll.on('click', this, this.unequipAll);
    this.btnActivate.on('click', this, this.toggleBlessing);
  }

  override onShow() {
    if (this.mammonCfgs.length === 0) return this.close();
    // With no god activated this is -Infinity, no row matches, and the -1 found below becomes
    // index 0: the first god is shown.
    const highest = Math.max(...temple().activatedMammons.map(({ id }) => id));
    const index = this.mammonCfgs.findIndex(({ id }) => id === highest);
    bus().on(MammonManager.EventMammonDataUpdate, this, this.onDataUpdate);
    bus().on(MammonManager.EventUnlockSlot, this, this.updateView);
    // Selecting fills the list and sets `selectedIndex`, both of which the scroll needs.
    this.select(Math.max(0, index));
    this.mammonList.scrollTo(this.selectedIndex);
    this.floating.play(0, true);
  }

  override onHide() {
    // The same caller and method as in `onShow` must be given, or the listener stays on the bus.
    bus().off(MammonManager.EventMammonDataUpdate, this, this.onDataUpdate);
    bus().off(MammonManager.EventUnlockSlot, this, this.updateView);
    this.floating.stop();
  }

  updateView() {
    this.notOpen.visible = !temple().getSlotNum();
    // The selection belongs to the view and not to the config row, so each row is wrapped together
    // with its own flag.
    this.mammonList.array = this.mammonCfgs.map((cfg, i) => ({ cfg, selected: i === this.selectedIndex }));
    this.textSlot.text = `${temple().getActivatedMammons().length}/${temple().getSlotNum()}`;
    // The button needs a sufficient level and a next slot that has a price; without either it is
    // hidden.
    this.btnUnlockSlot.visible = temple().isLevelEnoughForNextSlot() && !!temple().nextSlot?.item;
    this.showSelected();
  }

  playActivateAni() {
    this.baoAni.visible = true;
    this.baoAni.showAction('Mammon', 'csxt_bao', false);
    sounds().PlaySound(EnumSoundType.OccupationPromote);
  }

  private onDataUpdate() {
    // This must come before the redraw, which overwrites `showsBlessed`. If he was shown unblessed
    // and is now activated, the burst plays; at the next update the flag is already true and it
    // stays quiet.
    if (!this.showsBlessed && temple().isMammonActivated(this.selectedMammon.id)) this.playActivateAni();
    this.updateView();
  }

  private select(index: number) {
    this.selectedIndex = index;
    this.updateView();
  }

  private showSelected() {
    const god = this.selectedMammon;
    const isBlessing = temple().isMammonActivated(god.id);
    // Remembered at each drawing, so switching to a god who is already blessed sets off no burst
    // at the next update.
    this.showsBlessed = isBlessing;
    this.effectList.array = combinedEffects(god.id);
    for (const [i, socket] of this.sockets.entries()) {
      // `wear` both draws the position and returns what is worn there, which decides about the
      // plus sign and the line film.
      const isFilled = !!socket.wear(god, i + 1);
      socket.mark('imgPut', !isFilled);
      loop(this.lineAnis[i], 'csxt_xian', isFilled);
    }
    this.btnUnequipAll.disabled = temple().getMammonComponents(god.id).length === 0;
    this.btnActivate.disabled = !temple().wearsAll(god.id);
    this.btnActivate.label = isBlessing ? '召回庇护' : '激活庇护';
    this.imgActivateRedPoint.visible = temple().canActivate(god.id);
    showGod(god, this.imgBase, this.imgIcon, this.imgName);
    this.imgBase.gray = this.imgIcon.gray = this.imgName.gray = !isBlessing;
    loop(this.guangAni, 'csxt_guang', isBlessing);
  }

  private onBoxClick(pos: number) {
    const comp = temple().getMammonComponentByPos(this.selectedMammon.id, pos);
    // An empty position leads straight to the bag. A filled one opens the card first, with a
    // change button after the usual ones.
    if (!comp) return this.openBag(pos);
    const change = { btnLabel: '更换', clickHandler: () => this.openBag(pos) };
    views().popView(MammonTipView, [comp, [...wornButtons(comp), change]]);
  }

  private openBag(pos: number) {
    views().popView(EquipMammonView, [this.selectedMammon, pos]);
  }

  private unequipAll() {
    // Sends one request for each worn component. A god id of 0 means that nobody wears it.
    for (const { id } of temple().getMammonComponents(this.selectedMammon.id)) model().equip(0, id);
  }

  private toggleBlessing() {
    const { id } = this.selectedMammon;
    // Recalling a blessing comes first because it needs no free slot; only activating does.
    if (temple().isMammonActivated(id)) model().deactivate(id);
    else if (temple().hasFreeSlot) model().activate(id);
    else Tips.ShowTip('财神栏位已满，激活失败');
  }
}
