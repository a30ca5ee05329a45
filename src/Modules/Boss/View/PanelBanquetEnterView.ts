/*
 * Plays an arrival as a list of timed steps over a scene that starts out small. onInit prepares
 * the scene, starts the steps and then opens the view that lies beneath. doAction runs one step,
 * schedules the remaining ones and closes the view when none are left; the skip button closes it
 * sooner. The end is announced on disposal, so listeners need not know which way it came.
 */
import { tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { type Sprite, set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { mates } from '../../ConAndSoulMate/ConAndSoulManager';
import { config } from '../../Config/ConfigManager';
import { growth } from '../../GrowSys/GrowSysManager';
import { garage } from '../../LuxuryCar/NewLuxuryCarManager';
import { SceneParadiseLand } from '../../ParadiseLand/View/SceneParadiseLand';
import { sounds } from '../../Sound/SoundManager';
import { BossEvent } from '../BossEvent';
import { banquets } from '../BossManager';
import { ModelItem } from '../item/ModelItem';
import { bossSetting, bossSettingText } from '../lookups';
import { type Pair, shape } from '../pool/shape';
import { BossRoleView } from '../ViewComp/BossRoleView';
import { PanelBossSelectView } from './PanelBossSelectView';

/** What happens at once, and the milliseconds until the next step. */
type Step = [act: () => unknown, delay: number];

/** Rows of `BossSetting` and of `Animation`, by how the player's cars compare with what the banquet expects. */
const verdicts = {
  above: { remark: 6, tip: 13, effect: 182 },
  within: { remark: 7, tip: 14, effect: null },
  below: { remark: 8, tip: 15, effect: 183 },
};
const carTrail = 180;
/**
 * The setting row that holds the level from which the skip button shows, not that level itself.
 */
const skipLevel = 20;
/**
 * The scale of the scene at the start; the fourth step brings it to 1.
 */
const fromAfar = 0.46;

/** The arrival on the red carpet. It is a pop-up: the hall, or the sea, opens beneath it while it plays. */
export class PanelBanquetEnterView extends ui.Boss.Panel_BanquetEnterUI {
  readonly playerItem = this.playerNode.addChild(new BossRoleView(0.8));

  override onInit() {
    this.btn_skip.on('click', this, () => this.close());
    this.initScene();
    this.doAction(this.initStep());
    if (banquets().isParadiseLand) views().openView(SceneParadiseLand, null, false);
    else views().openView(PanelBossSelectView, null, false);
  }

  override onDispose() {
    tell(BossEvent.BossEvent_BanquetEnterEnd);
  }

  private initScene() {
    const { width, height } = this.box_content;
    const { smId, carId } = banquets();
    const { role_id, role_name, role_base } = Global;
    const wardrobe = growth();
    const head = wardrobe.getHeadByHeroId(role_base.hero_id);
    const skin = smId ? mates().GetSoulMateData(smId)?.P_Beauty?.skin : 0;
    const car = carId ? config().GetConfigByIdAync('car', carId) : null;
    // The position is half the shrunken size: a box 1000 wide starts at x = 230.
    shape(this.box_content, null, [(fromAfar * width) / 2, (fromAfar * height) / 2], [fromAfar, fromAfar]);
    new ModelItem(this.waitNode, 0.8).addSk('res/DragonBones/Boss/kpxr_boss002.sk');
    const { curFashionId, curTitleId } = wardrobe;
    this.playerItem.setData(role_id, role_name, head, role_base.sex, curFashionId, curTitleId, smId, skin);
    this.playerItem.mirroring(true);
    loadPicture(this.img_car, car?.img ?? null);
    // Without the setting row the required level counts as 0.
    this.btn_skip.visible = Global.level >= (bossSetting(skipLevel) ?? 0);
    this.searchlights.play(0, true);
    this.flashlights.play(0, true);
  }

  /**
   * A delay is the wait before the next step, not the length of the act, so acts may overlap. The
   * last walk takes 2000 ms: the doors open after 800, the fade starts after 1500 and ends
   * together with the walk. The whole arrival lasts 9100 ms.
   */
  private initStep(): Step[] {
    return [
      [() => {}, 500],
      [() => this.showDialog('这次的晚宴出席了不少商业精英啊'), 800],
      [() => this.driveUp(), 1000],
      [() => Tween.to(this.box_content, { scaleX: 1, scaleY: 1, y: 813 }, 1000), 1000],
      [() => this.getOut(), 2000],
      [() => this.pose('idle'), 300],
      [() => this.beJudged(), 1500],
      [() => this.walkTo(1140), 800],
      [() => this.openDoors(), 700],
      [() => Tween.to(this.playerNode, { alpha: 0 }, 500), 500],
    ];
  }

  private doAction([step, ...rest]: Step[]) {
    if (!step) return this.close();
    const [act, delay] = step;
    // Scheduled before the act runs, so an act that throws doesn't keep the arrival from reaching
    // its close. The steps are wrapped in an array because the timer spreads its arguments.
    this.timer.after(delay, this, this.doAction, [rest]);
    act();
  }

  // The steps

  private driveUp() {
    set(this.img_car, { x: -305, visible: true });
    Tween.to(this.img_car, { x: 800 }, 800);
    // The trail is a child of the car and travels with it. It is removed after 800 ms, just as
    // long as the drive takes.
    showEffect(carTrail, this.img_car, [0, 18], [357, 228]);
  }

  private getOut() {
    set(this.playerNode, { visible: true, alpha: 0 });
    Tween.to(this.playerNode, { alpha: 1 }, 400);
    sounds().PlaySound(EnumSoundType.Applause);
    // The walk lasts as long as this step's delay, so the idle pose that follows begins when the
    // player has arrived.
    this.walkTo(1340);
  }

  private beJudged() {
    const { remark, tip, effect } = verdictOnCars();
    this.showDialog(bossSettingText(remark));
    this.showTip(bossSettingText(tip));
    if (effect) showEffect(effect, this.playerNode, [42, 75], [0, -140]);
  }

  private openDoors() {
    Tween.to(this.img_leftDoor, { x: 572 }, 300);
    Tween.to(this.img_rightDoor, { x: 865 }, 300);
  }

  /**
   * The time is fixed whatever the distance, so a longer way means a faster walk. The walking pose
   * stays on until another pose is set.
   */
  private walkTo(y: number) {
    this.pose('walk');
    Tween.to(this.playerNode, { y }, 2000);
  }

  private pose(action: string) {
    for (const index of [0, 1]) this.playerItem.playAni(index, action);
  }

  private showDialog(text: string) {
    const { img_dialog: bubble, waitNode: waiter } = this;
    // The waiter stands inside the scaled scene, the bubble is placed in this view's coordinates,
    // so the point goes by way of the stage. That makes it fit both the greeting at scale 0.46 and
    // the remark at full size.
    const mouth = this.fromStage(this.box_content.toStage({ x: waiter.x - 40, y: waiter.y - 180 }));
    set(bubble, mouth, { scaleX: 0, scaleY: 0, visible: true });
    this.txt_dialog.text = text;
    Tween.to(bubble, { scaleX: 1, scaleY: 1 }, 500);
    this.timer.after(1500, this, hide, [bubble]);
  }

  private showTip(text: string) {
    const banner = set(this.img_tip, { alpha: 0, visible: true });
    this.txt_tip.text = text;
    Tween.to(banner, { alpha: 1 }, 500);
    // The delay counts from the same moment as the fade-in: the banner is fully visible from 500
    // to 2000 ms and hidden at 2500.
    Tween.to(banner, { alpha: 0 }, 500, { delay: 2000, done: () => hide(banner) });
  }
}

function verdictOnCars() {
  const charm = garage().getTotalCharm();
  // Both limits still count as within: for 100 to 200, a charm of 200 is within and 201 above.
  // Without limits the charm is compared with itself, which also gives within.
  const [low, high] = banquets().banquetCfg?.car_limit ?? [charm, charm];
  return charm > high ? verdicts.above : charm < low ? verdicts.below : verdicts.within;
}

function showEffect(id: number, on: Sprite, pivot: Pair, pos: Pair) {
  const effect = on.addChild(Animator.showEffectById(id));
  shape(effect, pivot, pos, [2, 2]);
  effect.timer.after(800, effect, effect.destroy);
}

function hide(node: Sprite) {
  node.visible = false;
}
