import { LayerManager } from '../../Core/Layer/LayerManager';
import { keepPlace } from '../../Core/View/keepPlace';
import { call, type Fn, set } from '../../engine';
import { GameDataManager } from '../../Manager/GameDataManager';
import { icons } from '../Common/links/icons';
import { mainUi } from '../MainUI/MainUiManager';
import { AlertMsg, AlertType } from './AlertMsg';
import { AlertView } from './View/AlertView';

/** Asks the player, or tells what must not be overlooked. One alert shows at a time; the others wait in their order. */
export class Alert {
  static AlertMsgList: AlertMsg[] = [];
  static alertView: AlertView | null = null;
  static IsShowing = false;

  static {
    GameDataManager.Instance.managerList.push(Alert);
  }

  static ShowSingleBtnAlert(labMsg: string, onOk: Fn | null = null, labOk: string | null = null) {
    Alert.show({ labMsg, onOk, labOk });
  }

  /** Its button answers only after `autoTime` seconds. */
  static ShowSingleBtnAlert2(labMsg: string, onOk: Fn | null = null, labOk: string | null = null, autoTime = 0) {
    Alert.show({ type: AlertType.Delayed, labMsg, onOk, labOk, autoTime });
  }

  /** After `autoTime` seconds it cancels itself. */
  static ShowAlert(
    labMsg: string,
    onOk: Fn | null = null,
    labOk: string | null = null,
    onCancel: Fn | null = null,
    labCancel: string | null = null,
    autoTime = 0,
  ) {
    Alert.show({ type: AlertType.Choice, labMsg, onOk, labOk, onCancel, labCancel, autoTime });
  }

  /** Leads to the shop. */
  static ShowDiamondAlert(onOk: Fn | null = null) {
    Alert.ShowAlert('钻石不足，是否前往充值？', () => {
      call(onOk);
      mainUi().OnClickIcon(icons.Icon_Shop);
    });
  }

  static ShowAlertView(msg: AlertMsg) {
    Alert.AlertMsgList.push(msg);
    if (Alert.IsShowing) return;
    Alert.IsShowing = true;
    Alert.alertView ??= LayerManager.UIMessage.addChild(new AlertView());
    Alert.ShowNextAlert();
  }

  /** Takes back the question whose "yes" is this function, once it has lost its sense. */
  static Withdraw(onOk: Fn) {
    Alert.AlertMsgList = Alert.AlertMsgList.filter(msg => msg.onOk !== onOk);
    const { alertView } = Alert;
    if (!alertView?.visible || alertView.OkHandler !== onOk) return;
    keepPlace(alertView);
    alertView.hide();
    Alert.onClose();
  }

  /** A question to one role mustn't be answered by the next. */
  static CleanData() {
    Alert.AlertMsgList = [];
    // The alert is already hidden while its answer runs, and calls `onClose` afterwards.
    if (!Alert.alertView?.visible) return;
    Alert.alertView.hide();
    Alert.onClose();
  }

  private static show(values: Partial<AlertMsg>) {
    Alert.ShowAlertView(set(new AlertMsg(), values));
  }

  private static ShowNextAlert() {
    Alert.alertView!.SetData(Alert.AlertMsgList.shift()!, Alert.onClose);
  }

  private static onClose() {
    if (Alert.AlertMsgList.length) Alert.ShowNextAlert();
    else Alert.IsShowing = false;
  }
}
