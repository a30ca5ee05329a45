/*
 * Puts up the logo, a status line and the code version, and starts loading the table archive from
 * the constructor. Once the bytes are there, the modules and then the game parameters are set up;
 * a failed load waits for a tap and tries again.
 */
import { getInstance } from '../../Common';
import { Box, files, Label, Picture, stage } from '../../engine';
import { Global } from './Global';
import { Initer } from './Initer';

const tables = 'res/config/config.zip';

/** Shows that the game has started. It goes as soon as there is a loading screen. */
export class FirstScreen extends Box {
  private state: Label;

  constructor() {
    super();
    const logo = this.addChild(new Picture('res/Image/Login/logo_txt.png'));
    Object.assign(logo, { x: 132, y: 60, width: 456, height: 211 });
    this.state = this.addText(30, 1140);
    this.addText(22, 1220).text = Global.CodeVersion;
    this.load();
  }

  private load() {
    this.state.text = '正在加载配置表…';
    files.load(tables, { done: bytes => (bytes ? this.enter() : this.askToRetry()) });
  }

  private enter() {
    getInstance(Initer).InitModules();
    getInstance(Initer).InitGameParams();
    // Money_1 is null at the start, so a name in it by now is taken as the sign that the tables
    // were read.
    this.state.text = Global.Money_1 ? '等待登录' : '配置表已损坏，请重新构建';
  }

  private askToRetry() {
    this.state.text = '配置表加载失败，点击重试';
    // Listening once keeps further taps from starting more loads while one is running.
    stage.once('click', this, this.load, []);
  }

  private addText(fontSize: number, y: number) {
    const label = this.addChild(new Label());
    return Object.assign(label, { fontSize, y, width: 720, align: 'center', color: '#ffffff', stroke: 4 });
  }
}
