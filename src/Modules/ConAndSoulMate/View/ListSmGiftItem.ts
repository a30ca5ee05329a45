import { views } from '../../../Core/View/UIManager';
import { type Button, type Label, type Sprite, set } from '../../../engine';
import { CommonItemNode } from '../../CardFight/CommonUse/CommonItemNode';
import { CustomListItem } from '../../Common/lists/CustomListBase';
import { buttonSkins } from '../../Common/nodes/buttonSkins';
import type { beauty_gift } from '../../Config/Tables';
import { PanelShop } from '../../Dust/View/PanelShop';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { Tips } from '../../TipAlert/Tips';
import { tellClosed } from '../../TipAlert/tellClosed';
import { mates } from '../ConAndSoulManager';
import { PopViewGiftBatchUse } from './PopViewGiftBatchUse';
import { PopViewSmGift } from './PopViewSmGift';
import { SoulMateRoleView } from './SoulMateRoleView';
import { WishShopView } from './WishShopView';

const give = { label: '赠送', ...buttonSkins.main };
const offers = {
  nothing: give,
  buy: { label: '购买', ...buttonSkins.gain },
  exchange: { label: '兑换', ...buttonSkins.gain },
  send: give,
};

/** Gifts of kind 0 raise only her favour. */
const isInVain = ({ type }: beauty_gift) => type === 0 && !!SoulMateRoleView.mate?.IsMaxLevel;

function actionFor(gift: beauty_gift): keyof typeof offers {
  if (isInVain(gift)) return 'nothing';
  if (heldOf(gift.id) > 0) return 'send';
  if (gift.buyType <= 0) return 'nothing';
  return gift.buyType === 1 ? 'buy' : 'exchange';
}

/** A gift, with the way to give or to get it. */
export class ListSmGiftItem extends CustomListItem {
  private cell: CommonItemNode;

  override Init(rootNode: Sprite) {
    super.Init(rootNode);
    this.cell = new CommonItemNode(rootNode.findChild('ItemNode'));
  }

  override SetData(gift: beauty_gift) {
    const node: Sprite = this.RootNode;
    const { Item: item } = this.cell;
    item.setDataByTypeId(gift.id);
    for (const kind of [0, 1]) node.findChild(`bg${kind}`).visible = kind === gift.type;
    node.findChild<Label>('TextName').text = item.itemCfg?.name ?? '';
    node.findChild<Label>('TextDes').text = item.itemCfg?.desc ?? '';
    node.findChild<Label>('TextFavor').text = `+${gift.favor}`;
    node.findChild<Label>('TextState').text = heldOf(gift.id);

    const isLimited = mates().hasSendTimesLimit(gift.id);
    const sendsLeft = mates().getRestSendGiftTimes(SoulMateRoleView.smID, gift.id);
    node.findChild('restTimesBox').visible = isLimited;
    node.findChild<Label>('restTimesBox/textRestTimes').text = sendsLeft;

    const action = actionFor(gift);
    const isUsedUp = action === 'send' && isLimited && sendsLeft <= 0;
    const button = node.findChild<Button>('btn');
    set(button, { ...offers[action], gray: action === 'nothing' || isUsedUp, mouseEnabled: !isUsedUp });
    button.on('click', this, this.onClick, [gift]);
    node.findChild('ImgRedPoint').visible = action === 'send' && !isUsedUp;
  }

  private onClick(gift: beauty_gift) {
    if (isInVain(gift)) return Tips.ShowTip('知己好感已满级');
    const action = actionFor(gift);
    if (action === 'send') return send(gift);
    if (action === 'exchange') return views().popView(WishShopView);
    if (action !== 'buy') return;
    views().openView(PanelShop);
    views().getPopView(PopViewSmGift)?.close();
  }
}

/** The server takes no chosen gift yet. */
function send({ id }: beauty_gift) {
  if (heldOf(id) === 1) return tellClosed();
  views().popView(PopViewGiftBatchUse, [SoulMateRoleView.smID, bag().GetPackGoodsByTypeId(id)[0], tellClosed]);
}
