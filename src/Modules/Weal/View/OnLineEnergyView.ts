import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Sprite } from '../../../engine';
import { weal } from '../WealManager';
import { EnergyItem } from './EnergyItem';
import { wealModel } from './shared';

const places = ['Energy1', 'Energy2', 'Energy3'];

/** The table with the day's meals. It has no clock of its own: it is laid anew when the server tells of them. */
export class OnLineEnergyView {
  readonly energyItemArry: EnergyItem[];

  constructor(private _view: Sprite) {
    const meals = weal().GetOnLineCfgs().slice(0, places.length);
    this.energyItemArry = meals.map((meal, index) => new EnergyItem(_view.findChild(places[index]), meal));
    loadPicture(_view.findChild('bg'), 'res/Image/Weal/repast_bg.png');
  }

  get IsActive() {
    return this._view.visible;
  }

  OnShow() {
    wealModel().DailyEnergyInfoTos();
  }

  /** `getTocId`: the meal that has just been eaten; with -1 all are drawn. */
  SetData(getTocId: number) {
    if (getTocId !== -1) return this.ShowEffect(getTocId - 1);
    for (const item of this.energyItemArry) {
      const status = weal().mealStatus(item.Data);
      if (status !== null) item.SetStatus(status);
    }
  }

  ShowEffect(index: number) {
    this.energyItemArry[index]?.showGetEffect();
  }

  onDispose() {
    for (const item of this.energyItemArry) item.StopEffect();
  }
}
