/*
 * Builds one floor for each department type when the screen is set up, then redraws all of them
 * from the company's current data whenever it shows or something relevant changes. Department news
 * and bag news lead to the same refresh, so no floor keeps state that the view must patch. The
 * subscriptions last from show to hide.
 */
import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { training } from '../../Train/TrainManager';
import { TrainView } from '../../Train/View/TrainView';
import { departTypes } from '../enums';
import { company, JobAppointManager } from '../JobAppointManager';
import { DepartItem } from './DepartItem';

/** The company's tower: a floor for each department, and the way to the training on its roof. */
export class CompanyView extends ui.JobAppoinment.CompanyViewUI {
  floors: DepartItem[];

  override onInit() {
    const nodes = [this.Department1, this.Department2, this.Department3];
    // Nodes and types are paired by position, so the order of departTypes decides which department
    // gets which floor.
    this.floors = departTypes.map((type, i) => new DepartItem(nodes[i], type));
    this.jwBtn.on('click', this, this.jwBtnClickHandler);
  }

  override onShow() {
    bus().on(JobAppointManager.EventDepartChange, this, this.UpdateView);
    // The bag matters here because a floor's level-up button and red point depend on how much of
    // each price is held.
    bus().on(CommonEnum.EventKey_PackageItem, this, this.UpdateView);
    company().updateRedPoint();
    this.UpdateView();
    this.living.play(0, true);
  }

  override onHide() {
    bus().off(JobAppointManager.EventDepartChange, this, this.UpdateView);
    bus().off(CommonEnum.EventKey_PackageItem, this, this.UpdateView);
    this.living.stop();
  }

  UpdateView() {
    for (const floor of this.floors) floor.SetData(company().GetDepartData(floor.departType));
    this.redPointImg.visible = training().ShowRedPoint();
  }

  OnCloseBtn() {
    this.close();
  }

  jwBtnClickHandler() {
    views().popView(TrainView);
  }
}
