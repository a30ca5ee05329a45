/** The events of the order screens that others send or hear. Each screen also has its own as static members. */
import { eventKey } from '../../Common/Event/eventKey';
import type { m_pd_order_get_toc } from './records';

/** The list of the staff who can be sent to an order is out of date. */
export const EventRoleListUpdate = eventKey('OrderCardRoleView.EventRoleListUpdate');
export const EventStartStageUp = eventKey('OrderCardRoleView.EventStartStageUp');

export const EventCardRoleChange = eventKey<[newCardId: number | null]>('PanelOrderProduct.EventCardRoleChange');
export const EventOrderMonsterInfoUpdate = eventKey('PanelOrderProduct.EventOrderMonsterInfoUpdate');
export const EventOrderMonsterHpUpdate = eventKey('PanelOrderProduct.EventOrderMonsterHpUpdate');
export const EventCapacityUpdate = eventKey('PanelOrderProduct.EventCapacityUpdate');
export const EventGetCoinFx = eventKey<[coins: number]>('PanelOrderProduct.EventGetCoinFx');

export const EventShowFloatTxt = eventKey<
  [text: string | number, offsetX?: number, offsetY?: number, font?: string, scale?: number]
>('OrderSceneAnim.EventShowFloatTxt');
export const EventArmActorAnim = eventKey('OrderSceneAnim.EventArmActorAnim');
export const EventProductBeAtkAnim = eventKey('OrderSceneAnim.EventProductBeAtkAnim');

export const EventOrderComeEnd = eventKey<[toc: m_pd_order_get_toc]>('PopViewOrderCome.EventOrderComeEnd');
