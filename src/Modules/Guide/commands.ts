import { views } from '../../Core/View/UIManager';
import { comics } from '../Comic/ComicManager';
import type { GuideStepRow } from '../Config/Tables';
import { SceneMain } from '../MainUI/View/SceneMain';
import { NewspaperPopView } from '../Newspaper/View/NewspaperPopView';
import { PropPopView } from '../Newspaper/View/PropPopView';
import { OperaManager } from '../Opera/OperaManager';
import { sounds } from '../Sound/SoundManager';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';

interface Command {
  run?: (value: number) => void;
  /** Until the lesson goes on; below 0 it waits for the next lesson. */
  frames?: number;
}

const commands: Record<string, Command | undefined> = {
  OperaManager: { run: id => OperaManager.start(id) },
  'getInstance(ComicManager)': { run: id => comics().startComic(id) },
  sceneProduct: { frames: 20 },
  sceneProductFocus: { frames: 20 },
  newspaper: { run: id => views().popView(NewspaperPopView, [id]) },
  getItem: { run: id => views().popView(PropPopView, [id]) },
  playSound: { run: type => sounds().PlaySound(type) },
  unflex: { run: () => upperPanel().Unflex() },
  sceneOffset: { run: x => SceneMain.setOffX(x), frames: 2 },
  wait: { frames: -1 },
};

/** Runs the command of a step, and returns its `frames`. Each takes one number at most, written "int300" or "300". */
export function runCommand({ eval: text = '', param = '' }: GuideStepRow): number {
  const command = commands[text.split('.')[0]];
  command?.run?.(Number.parseInt(param.replace(/^int/, ''), 10));
  return command?.frames ?? 0;
}
