/*
 * Supplies the pictures for the order dialogs: products, headlines, backgrounds and two films.
 * Numbered paths pass their number to a function that looks the product up in a table and draws
 * it, with the parcel standing in where the table has no entry. The grounds are drawn apart from
 * the products that are shown on them.
 */
import { lettering, pictures } from '../declare';
import { burst, film, gold } from '../films';
import {
  autoClick,
  cheering,
  delivery,
  gloom,
  headline,
  loadingBay,
  niche,
  packingHall,
  raincloud,
  rush,
  showcase,
} from './OrderDialogs/places';
import { orderProducts, parcel, productPicture, stageProducts } from './OrderDialogs/products';

/**
 * Numbers above 1000 name the same stage products again but set the second argument: 3 and 1003
 * both take index 2, the latter with `true`. A number such as 1000 gives index -1, finds nothing
 * and falls back to the parcel.
 */
export default pictures(
  {
    'res/Image/develop/monsterPath_#.png': id => productPicture(stageProducts[(id % 1000) - 1] ?? parcel, id > 1000),
    'res/Image/order/monsterPath_#.png': id => productPicture(orderProducts[id] ?? parcel),
    'res/Image/Order/bossTest.png': () => productPicture(parcel, true),
    'res/Image/Order/DingDanLaiXi.png': lettering('订单来袭', 'gold', 92),
    'res/Image/Order/ddwc.png': () => headline('订单完成', 'gold', 'rose'),
    'res/Image/Order/ddsb.png': () => headline('订单失败', 'grey', 'grape'),
    'res/Image/Order/yfsb.png': () => headline('研发失败', 'grey', 'grape'),
    'res/Image/Common/sjcg.png': () => headline('升级成功', 'gold', 'rose'),
    'res/Image/Order/way_di.png': gloom,
    'res/Image/Order/raincloud.png': raincloud,
    'res/Image/Order/showcase.png': showcase,
    'res/Image/Order/delivery.png': delivery,
    'res/Image/Order/cheering.png': cheering,
    'res/Image/OrderTip/order_001.png': packingHall,
    'res/Image/OrderTip/loadingBay.png': loadingBay,
    'OrderTip/niche.png': niche,
    'Order/jn_22.png': autoClick,
  },
  film('Order/OrderCome/ddlx_qian', 240, 160, rush, 2),
  film('Order/InFactory/ddjs_baohou', 240, 240, burst(gold, 22), 1),
);
