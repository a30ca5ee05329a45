/*
 * Prepares the program through three entry points: one for the stage, one for the modules and one
 * for the money names. `initStage` installs the error handler before its other steps, so that an
 * error in one of those can already be caught. An uncaught error then runs through `onError`,
 * which logs it, may show it in an `ErrorView` and may send it by `PostApmLog`. The handler and
 * the posting share the one `Apm` object.
 */
import { Debug } from '../../../Common';
import { LayerManager } from '../../../Core/Layer/LayerManager';
import { host, stage } from '../../../engine';
import { config } from '../../Config/ConfigManager';
import { ErrorView } from '../../Login/View/ErrorView';
import { Http } from '../../Net/Http';
import { GoodsType } from '../enums';
import { Global } from '../Global';
import { ApmUtil } from './ApmUtil';
import { KeyBoardTest } from './KeyBoardTest';
import { startModules } from './startModules';

const line = '='.repeat(67);

/** Prepares the stage, then the features. */
export class Initer {
  /** Uncaught errors of this run. */
  static errorNum = 0;
  Apm: ApmUtil;

  initStage() {
    this.AddGlobalErrorHandler();
    this.PlatFormSet();
    LayerManager.init();
  }

  PlatFormSet() {
    if (Global.IsWeiXin || Global.IsNative) return;
    Debug.ShowFPS(false);
    stage.on('keydown', KeyBoardTest, KeyBoardTest.onkeydown);
    stage.on('keyup', KeyBoardTest, KeyBoardTest.onkeyup);
    host.expose('KeyBoardTest', KeyBoardTest);
  }

  /** Once the tables are there. */
  InitModules() {
    startModules();
  }

  InitGameParams() {
    // The first name stands for all three: once it is set, none is looked up again, while a null
    // left by a missing row lets a later call try anew.
    if (Global.Money_1 != null) return;
    const nameOf = (id: number) => config().GetConfigByIdAync('goods', id)?.name ?? null;
    Global.Money_1 = nameOf(GoodsType.Gold);
    Global.Money_2 = nameOf(GoodsType.BidDiamond);
    Global.Money_3 = nameOf(GoodsType.Diamond);
  }

  AddGlobalErrorHandler() {
    // Has to exist before the handler is registered, because `onError` posts through it.
    this.Apm = new ApmUtil();
    this.Apm.game_version = Global.CodeVersion;
    if (Global.IsAndroidNative) this.Apm.device = 'Android';
    if (Global.IsIosNative) this.Apm.device = 'Ios';
    host.onError((message, _source, _line, _column, error) =>
      this.onError(message, (error as Error | null)?.stack ?? ''),
    );
  }

  /** Tells the collecting server; nobody waits for its answer. */
  PostApmLog(code: number, text: string) {
    console.log(`apm code:${code}`);
    this.Apm.log_time = Date.now();
    new Http().post(this.Apm.apiUrl, this.Apm.GetPostUrl(code, text));
  }

  /** Shows and reports the first three errors; what follows is mostly their echo. */
  private onError(message: string, stack: string) {
    // The count is static, so a second `Initer` goes on from the same number: errors 1 to 3 pass,
    // the fourth returns here.
    if (++Initer.errorNum > 3) return;
    const title = `${'='.repeat(32)}Error${'='.repeat(35)}`;
    const text = `Error:\r\n\r\n ${title} \r\n\r\n${message}\r\n\r\n ${line} \r\n${stack}\r\n ${line} \r\n`;
    Debug.logError(text);
    if (Debug.IsShowLog) stage.addChild(new ErrorView(text));

    const report = `${message}\r\n${stack}`.replaceAll('&', '#');
    // On the native platforms the report goes out with the log on or off, elsewhere only with the
    // log off.
    if (Global.IsAndroidNative) this.PostApmLog(1301, report);
    else if (Global.IsIosNative) this.PostApmLog(1401, report);
    else if (Debug.IsShowLog == false) this.PostApmLog(1501, report);
  }
}
