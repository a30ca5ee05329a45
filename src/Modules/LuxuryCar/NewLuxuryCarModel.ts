/*
 * Sends the player's wishes for the car and takes in the server's answers. Requests change nothing
 * locally; the handlers write an answer into the garage first and only then raise events and
 * update the red points, because the listeners read the garage and not the message. Changes of
 * level and parts go through takeCar, changes of looks and skins through tellOfLook.
 */
import { Debug, tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { chat } from '../Chat/ChatManager';
import { CommonEnum } from '../Common/CommonEnum';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actEachTap, send } from '../Net/send';
import { bag } from '../Package/PackageManager';
import { Tips } from '../TipAlert/Tips';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { garage } from './NewLuxuryCarManager';

const checkRedPoints = () => upperPanel().UpdateBtnRedPointShow();

/** Speaks to the server about the car. */
export class NewLuxuryCarModel extends BaseModel {
  /**
   * The handlers added with AddTocHandle look for failure themselves, except onInfo; those added
   * with onSuccess do not look at it, so they must not be moved to AddTocHandle as they are.
   */
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_car_info_toc, this.onInfo);
    this.AddTocHandle(ProtoId.m_car_active_toc, this.onActive);
    this.AddTocHandle(ProtoId.m_car_gift_toc, this.onUpgrade);
    this.onSuccess(ProtoId.m_car_star_toc, this.onStar);
    this.onSuccess(ProtoId.m_car_component_toc, this.onComponent);
    this.onSuccess(ProtoId.m_car_show_toc, this.onShow);
  }

  getCarInfoTos() {
    send(new proto.m_car_info_tos());
  }

  activeCarTos(skinId: number) {
    act(new proto.m_car_active_tos(), { id: skinId });
  }

  /** With item 0 the server chooses what is spent. */
  upgradeCarTos(_carId: number, itemId: number, num: number) {
    act(new proto.m_car_gift_tos(), { item: itemId, num });
  }

  /** Single levels follow each other as fast as the player taps. */
  componentCarTos(carId: number, pos: number, count = 1) {
    const post = count > 1 ? act : actEachTap;
    post(new proto.m_car_component_tos(), { id: carId, pos, num: count });
  }

  starCarTos(skinId: number) {
    act(new proto.m_car_star_tos(), { id: skinId });
  }

  carShowTos(carId: number) {
    send(new proto.m_car_show_tos(), { id: carId });
  }

  private onInfo(toc: proto.m_car_info_toc) {
    // Level 0 means there is no car; the garage then keeps what it has.
    if (!toc.level) return;
    garage().initCarList(toc);
    tellOfLook();
  }

  private onActive({ succ, car, reason }: proto.m_car_active_toc) {
    // A success without a skin record is dropped like a failure, as there is nothing to store.
    if (!succ || !car) return Debug.logWarn(reason?.msg);
    garage().updateCarSkin(car);
    announce(car.id);
    tellOfLook(car.id);
  }

  private onUpgrade({ succ, info, reason }: proto.m_car_gift_toc) {
    if (succ && info) takeCar(info);
    else Debug.logWarn(reason?.msg);
  }

  private onComponent({ info }: proto.m_car_component_toc) {
    if (info) takeCar(info);
  }

  private onStar({ car }: proto.m_car_star_toc) {
    if (!car) return;
    garage().updateCarSkin(car);
    tellOfLook(car.id);
  }

  private onShow({ show }: proto.m_car_show_toc) {
    Tips.ShowTip('切换外形成功！');
    garage().showSkinId = show;
    tellOfLook();
  }
}

/**
 * updateCar raises the Update event itself. The Star event is left out, so the showroom can still
 * compare old figures with new and celebrate.
 */
function takeCar(info: proto.p_car_info) {
  garage().updateCar(info);
  checkRedPoints();
}

/**
 * Star carries the id of the skin that was activated or raised, so that the skin panel can
 * celebrate that one; a switch of looks or a full record passes undefined. Star goes before
 * Update: the showroom takes over the new figures on it and so finds no gain to celebrate on
 * Update.
 */
function tellOfLook(raisedSkin?: number) {
  tell(CommonEnum.EventKey_LuxuryCarStar, [raisedSkin]);
  tell(CommonEnum.EventKey_LuxuryCarUpdate);
  checkRedPoints();
}

/** Tells of a new skin in the chat, in the colour of its pieces. */
function announce(skinId: number) {
  const row = garage().getCarSkinById(skinId)?.carSkinCfg;
  // A skin without a price in pieces, or whose pieces have no goods row, is not announced.
  const piece = row?.piece[0] && bag().GetGeneralBaseCfg(row.piece[0][1]);
  if (!row || !piece) return;
  const line = (ground: number) => `你激活了新外观<${CommonEnum.chatColor(piece.color, ground)}>${row.name}</>!`;
  chat().addSystemMsg(line(0));
  chat().addLatestMsg(line(1));
}
