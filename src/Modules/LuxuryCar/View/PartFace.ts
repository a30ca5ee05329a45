import { popIn } from '../../../Core/View/motion';
import { views } from '../../../Core/View/UIManager';
import { type Box, type Label, type List, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { describeEffect } from '../../Common/texts/describeEffect';
import { heldOf } from '../../Package/heldOf';
import { BatchUseView } from '../../Package/View/BatchUseView';
import { CommonItem } from '../../Package/View/CommonItem';

/** What the cell of a car's or a yacht's part shows: the goods that modify it, and what its levels give. */
export class PartFace {
  private readonly attrList: List<number[], Box>;
  private readonly item: CommonItem;

  constructor(private readonly cell: Box) {
    this.attrList = cell.findChild('attrList');
    const middle = { x: CommonItem.width / 2, y: CommonItem.height / 2, anchorX: 0.5, anchorY: 0.5 };
    this.item = cell.findChild<Sprite>('sp_item').addChild(set(new CommonItem(), middle));
    BaseItemRender.setListHandler(this.attrList, (row, [effect, amount]) => {
      const [name, value] = describeEffect(effect, amount);
      row.findChild<Label>('txt_key').text = name;
      row.findChild<Label>('txt_value').text = `+${value}`;
    });
  }

  show(goods: number, effects: number[][], level: number, canModify: boolean) {
    this.cell.findChild('img_redPoint').visible = canModify;
    this.item.setDataByTypeId(goods);
    this.item.SetNumTxt(String(heldOf(goods)));
    this.attrList.array = effects.map(([effect, perLevel]) => [effect, perLevel * level]);
  }

  /** A new part is mounted. */
  mount() {
    popIn(this.item, 0);
  }
}

/** Asks by how many levels; `room`: how many the part has left. */
export function askLevels(goods: number, room: number, modify: (levels: number) => void) {
  views().showMessageUI(BatchUseView, [goods, (count: number) => modify(Math.min(room, count))]);
}
