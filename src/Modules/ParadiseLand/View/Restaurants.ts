import { Debug, getInstance } from '../../../Common';
import { clock, Rect, type Sprite } from '../../../engine';
import { banquets } from '../../Boss/BossManager';
import { BossModel } from '../../Boss/BossModel';
import { bossSetting } from '../../Boss/lookups';
import { ProgressCom } from '../../Common/bars/ProgressCom';
import { Global } from '../../Common/Global';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { Tips } from '../../TipAlert/Tips';
import { clonePart } from './clonePart';
import type { SceneParadiseLand } from './SceneParadiseLand';

const records = () =>
  banquets()
    .collectDic.getEntrys()
    .map(({ value }) => value);

/** The restaurants on the sea: which are open, and the meal at one of them. */
export class Restaurants {
  /** The markers by the ids of their records; they stay from show to show. */
  readonly collectImgDic = new Map<number, Sprite>();
  private readonly collectPointList: Sprite[];
  private readonly collectProgress: ProgressCom;
  private readonly collectTime = bossSetting(23) ?? 0;

  constructor(private readonly scene: SceneParadiseLand) {
    this.collectPointList = numberedChildren(scene.landNode, '', 0);
    this.collectProgress = new ProgressCom(scene.pb_collect, 351, 16);
  }

  refreshCollection() {
    for (const [id, marker] of this.collectImgDic) {
      if (banquets().collectDic.contain(id)) continue;
      marker.destroy();
      this.collectImgDic.delete(id);
    }
    for (const { id } of records()) if (!this.collectImgDic.has(id)) this.createOneCollectImg(id);
    this.update();
  }

  update() {
    const { txt_leftCollection, txt_collectionTime } = this.scene;
    const now = Global.GetServerTime();
    const waits = records().map(({ id, refresh_time }) => ({ id, left: refresh_time - now }));
    const next = Math.min(...waits.map(({ left }) => left).filter(left => left > 0));
    for (const { id, left } of waits) {
      const marker = this.collectImgDic.get(id);
      if (marker) marker.visible = left <= 0;
    }
    txt_leftCollection.text = String(waits.filter(({ left }) => left <= 0).length);
    txt_collectionTime.visible = Number.isFinite(next);
    if (txt_collectionTime.visible) txt_collectionTime.text = `(${TimeUtil.GetLeftHMS(next)}刷新下一个)`;
  }

  stopCollect() {
    this.scene.box_pb.visible = false;
    this.scene.timer.stop(this, this.collectUpdate);
  }

  private createOneCollectImg(id: number) {
    const point = this.collectPointList[id % 1000];
    if (!point) return Debug.logWarn(`The sea has no place for the restaurant ${id}`);
    const marker = point.addChild(clonePart('collectItem'));
    // Beyond the mooring its picture is empty.
    marker.hitArea = new Rect(0, 0, 420, marker.height);
    marker.on('click', this, () => this.scene.sailTo(point, () => this.startCollect(id)));
    this.collectImgDic.set(id, marker);
  }

  private startCollect(id: number) {
    const { banquetCfg, collectCnt } = banquets();
    if ((banquetCfg?.collectMax ?? 0) <= (collectCnt ?? 0)) return Tips.ShowTip('您今天已经没有就餐次数');
    const end = clock.now + this.collectTime;
    this.scene.box_pb.visible = true;
    this.scene.timer.everyFrames(1, this, this.collectUpdate, [id, end]);
    this.collectUpdate(id, end);
  }

  private collectUpdate(id: number, end: number) {
    if (clock.now < end) return this.collectProgress.SetValue(1 - (end - clock.now) / this.collectTime);
    this.stopCollect();
    getInstance(BossModel).collectCompleteTos(id);
  }
}
