import { LayerType } from '../../../../Core/Layer/LayerType';
import { views } from '../../../../Core/View/UIManager';
import { stage } from '../../../../engine';
import { PopBossTeamMenu } from '../PopBossTeamMenu';

/** The room that the menu needs. */
const menu = { width: 200, height: 220 };

function openAtFinger(roleId: number, toLeft: boolean, upwards: boolean) {
  const { mouseX, mouseY } = stage;
  views().popView(PopBossTeamMenu, [roleId, mouseX, mouseY, +toLeft, +upwards], LayerType.UIMessage);
}

/** To the right of the finger and below it, unless the screen ends there. */
export function menuAtFigure(roleId: number) {
  openAtFinger(roleId, stage.mouseX + menu.width > 720, stage.mouseY + menu.height > 1280);
}

/** Above the finger and to its left, unless the screen ends there. */
export function menuAtRow(roleId: number) {
  openAtFinger(roleId, stage.mouseX >= menu.width, true);
}
