/*
 * Flies an icon to a given point along keyframes read from one file. A request is stored first;
 * whichever comes last, the request or the file, starts the flight. The parsed keyframes live in
 * static fields of the two part animations, so one reading serves each instance.
 */
import { getInstance } from '../../../Common';
import { Loader } from '../../../Core/Loader/Loader';
import { call, type Fn, type Sprite } from '../../../engine';
import { rewardIconAni } from './rewardIconAni';
import { rewardTxtAni } from './rewardTxtAni';
import type { AniFile } from './SimpleFrameData';

const url = 'res/Ani/hd_feixinguiji1.ani';
const group = 'rewardFlyAni';

/** Flies a reward's icon to a point. Its amount stays where it is. */
export class rewardFlyAni {
  private txtAni: rewardTxtAni;
  private iconAni: rewardIconAni;
  private isLoading = false;
  /** The flight that was asked for, until it ends. */
  private flight: { xEnd: number; yEnd: number; onAniComplete: Fn | null } | null = null;

  constructor(private node: Sprite) {
    this.txtAni = new rewardTxtAni(node.findChild('txt_num'));
    this.iconAni = new rewardIconAni(node.findChild('img_icon'));
    this.loadData();
  }

  loadData() {
    this.isLoading = true;
    getInstance(Loader).load(url, group, () => this.onResLoaded(), null, Loader.TYPE_JSON);
  }

  initFrameData(file: AniFile) {
    // The text must come first: the frame at which it has faded is where the icon's x and y
    // keyframes are cut.
    this.txtAni.initFrameData(file);
    this.iconAni.initFrameData(file, this.txtAni.getMaxFrameKey());
  }

  checkIsPlay() {
    return !!this.flight;
  }

  setText(text: string) {
    this.txtAni.setText(text);
  }

  setImg(skin: string) {
    this.iconAni.setImg(skin);
  }

  setVisible(visible: boolean) {
    this.node.visible = visible;
  }

  play(onAniComplete: Fn | null, xEnd: number, yEnd: number) {
    // A later request replaces an earlier one, whose handler is then not called.
    this.flight = { xEnd, yEnd, onAniComplete };
    this._checkPlay();
  }

  stop() {
    // The handler goes with the flight, so a stopped flight reports no end.
    this.flight = null;
    this.txtAni.stop();
    this.iconAni.stop();
  }

  onDispose() {
    this.stop();
  }

  private onResLoaded() {
    this.isLoading = false;
    const file: AniFile | null = getInstance(Loader).getRes(url);
    getInstance(Loader).clearResByGroup(group);
    // Of several that waited for the file, the first reads it for all and releases it.
    if (file) this.initFrameData(file);
    this._checkPlay();
  }

  private _checkPlay() {
    const { flight } = this;
    if (flight && !this.isLoading) this.iconAni.play(flight.xEnd, flight.yEnd, () => this.onIconAniComplete());
  }

  private onIconAniComplete() {
    const handler = this.flight?.onAniComplete;
    // Cleared before the call, so that in the handler checkIsPlay() is already false and a new
    // play() is not wiped out afterwards.
    this.flight = null;
    call(handler);
  }
}
