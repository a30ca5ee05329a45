import { ViewUtil } from '../../../Common/Utils/ViewUtil';
import type { Label, Sprite } from '../../../engine';
import { GroupIconItem, GroupIconView } from '../../CardFight/CommonUse/GroupIconView';
import type { Attribute } from '../../Config/Tables';
import { rowOf } from '../lookups';

/** By the names of a row's labels. */
type Texts = Record<string, string | number>;

/** The rows are as far apart as the layout's first one is high. */
class FashionPropItem extends GroupIconItem {
  override SetData(texts: Texts) {
    const node = this._rootNode;
    for (const [name, text] of Object.entries(texts)) node.findChild<Label>(name).text = text;
    node.y = node.height * this.itemID;
  }
}

/** The attributes of a fashion, a row for each. */
export class FashionProps extends GroupIconView {
  constructor(propSprite: Sprite, screen: Parameters<typeof ViewUtil.GetCompByName>[0]) {
    super(propSprite, FashionPropItem);
    this.IconItemPrefab = ViewUtil.GetCompByName(screen, 'propFabItem');
  }

  show(attributes: Attribute[]) {
    this.fill(attributes, textNum => ({ textNum }));
  }

  compare(before: Attribute[], after: Attribute[]) {
    this.fill(before, (textBeforeNum, i) => ({ textBeforeNum, textAfterNum: after[i]?.[1] ?? '' }));
  }

  private fill(attributes: Attribute[], numbers: (value: number, index: number) => Texts) {
    const nameOf = (effect: number) => rowOf('effect', effect)?.name ?? '';
    this.MaxCount = attributes.length;
    this.SetIconDatas(attributes.map(([effect, value], i) => ({ textProp: nameOf(effect), ...numbers(value, i) })));
  }
}
