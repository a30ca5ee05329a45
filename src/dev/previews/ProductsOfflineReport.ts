/*
 * Shows the report a player gets on returning after some time away, and single product items
 * beside each other without any panel.
 */
import { hour } from '../../../server/time';
import { getInstance } from '../../Common';
import { PanelProductReport } from '../../Modules/Products/View/PanelProductReport';
import { ProductionItem } from '../../Modules/Products/View/ProductionItem';
import { WebCastModel } from '../../Modules/WebCast/WebCastModel';
import type { Visit } from '../entry';
import { exhibit, previews, see } from '../preview';

const returnAfter =
  (seconds: number) =>
  async ({ role, server }: Visit) => {
    // Setting the income time back makes the absence longer. It has to happen before the role
    // enters again and the client asks, as the report is awaited after that.
    role.incomeTime -= seconds;
    server.enter(role);
    getInstance(WebCastModel).m_live_login_tos();
    await see(PanelProductReport);
  };

function product(key: number) {
  const item = new ProductionItem();
  item.setData({ need_item: { key } });
  return item;
}

export default previews({
  night: returnAfter(7.6 * hour),
  newcomer: { as: 'newcomer', show: returnAfter(0.7 * hour) },
  products: () => exhibit(product(1), product(2), product(3)),
});
