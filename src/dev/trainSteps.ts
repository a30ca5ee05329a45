/** Ways through the company and the training, for previews and tests. */
import type { Sprite } from '../engine';
import { icons } from '../Modules/Common/links/icons';
import { CompanyView } from '../Modules/JobAppointment/View/CompanyView';
import { DepartStructureView } from '../Modules/JobAppointment/View/DepartStructureView';
import { SelectCardView } from '../Modules/Train/View/SelectCardView';
import { StartTrainView } from '../Modules/Train/View/StartTrainView';
import { TrainView } from '../Modules/Train/View/TrainView';
import { see, touch, touchIcon, until } from './play';

export async function openCompany() {
  await touchIcon(icons.Icon_JobAppoint);
  return see(CompanyView);
}

/** From the company's tower. */
export async function enterDepartment(type: number) {
  await touch('任职', (await see(CompanyView)).floors[type - 1].RootNode);
  return see(DepartStructureView);
}

export async function openTraining() {
  await touchIcon(icons.Icon_Train);
  return see(TrainView);
}

/** Touches a button in the row of a list that bears a card's name. */
export async function touchInRow(list: Sprite, name: string, button: string) {
  await touch(button, (await see(new RegExp(`^${name}`), list)).parent);
}

/** From the training centre. */
export async function touchEmptySlot() {
  const { slotList } = await see(TrainView);
  await touch(await until(() => slotList.cells.find(cell => cell.imgAdd.visible)));
  return see(SelectCardView);
}

export async function choosePupil(name: string) {
  await touchInRow((await touchEmptySlot()).cardList, name, '培训');
  return see(StartTrainView);
}
