import type { Box, Button } from '../../../../engine';
import { CommonEnum } from '../../../Common/CommonEnum';
import { GoodsColor } from '../../../Common/enums';
import { makeSpringy } from '../../../Common/lists/springy';
import { EquipmentManager } from '../../../Equipment/EquipmentManager';
import { OptionBox, type Options } from '../../../Market/View/OptionBox';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { guilds } from '../../GuildManager';

interface Key {
  type: number;
  button: string;
  caption: string;
  field: 'color' | 'step' | 'sex';
  /** The least and the highest value. */
  span(): [number, number];
  nameOf(value: number): string;
}

const keys: Key[] = [
  {
    type: 1,
    button: 'btnQuality',
    caption: '品质',
    field: 'color',
    span: () => [GoodsColor.Green, GoodsColor.Red],
    nameOf: color => CommonEnum.getColorName(color),
  },
  {
    type: 2,
    button: 'btnStage',
    caption: '阶级',
    field: 'step',
    span: () => [guilds().MiniStage, EquipmentManager.EquipMaxStage],
    nameOf: stage => `${stage}阶`,
  },
  {
    type: 4,
    button: 'btnSex',
    caption: '性别',
    field: 'sex',
    span: () => [1, 2],
    nameOf: sex => (sex === 1 ? '男性' : '女性'),
  },
];

const any = 0;
/** Room for six rows and the top of the next, which shows that there are more. */
const tallestList = 415;
const roomForArrow = '   ';

/** Three buttons that narrow a list of equipment down. The layout says whether their box opens up or down. */
export class GuildEquipFilter {
  private readonly values = { color: any, step: any, sex: any };
  private readonly filterBox: OptionBox;

  constructor(
    private readonly view: Box,
    private readonly onChoice: () => void,
  ) {
    const list = view.findChild<Options>('selectTypeList/list');
    makeSpringy(list);
    const buttons = keys.map(key => ({ button: this.buttonOf(key), options: () => this.optionsOf(key) }));
    this.filterBox = new OptionBox(view.findChild('selectTypeList'), list, tallestList, buttons);
  }

  passes(piece: EquipItemVo) {
    return keys.every(({ field }) => this.values[field] === any || this.values[field] === piece[field]);
  }

  close() {
    this.filterBox.close();
  }

  SelectType(type: number, id: number, name: string) {
    this.close();
    const key = keys.find(one => one.type === type);
    if (key) {
      this.values[key.field] = id;
      this.buttonOf(key).label = (id === any ? key.caption : name) + roomForArrow;
    }
    this.onChoice();
  }

  private optionsOf({ type, span, nameOf }: Key) {
    const [least, most] = span();
    const ids = [any, ...Array.from({ length: most - least + 1 }, (_, i) => least + i)];
    return ids.map(id => ({
      type,
      id,
      name: id === any ? '不限' : nameOf(id),
      caller: this,
      callBack: this.SelectType,
    }));
  }

  private buttonOf({ button }: Key): Button {
    return this.view.findChild(button);
  }
}
