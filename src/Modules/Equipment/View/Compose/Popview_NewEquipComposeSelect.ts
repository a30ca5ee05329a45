import { bus, Debug, tell } from '../../../../Common';
import { Label, Picture, type Sprite, set } from '../../../../engine';
import * as ui from '../../../../ui';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { CommonEnum } from '../../../Common/CommonEnum';
import { GoodsColor } from '../../../Common/enums';
import { Global } from '../../../Common/Global';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { Tips } from '../../../TipAlert/Tips';
import { EquipmentManager, equipment } from '../../EquipmentManager';
import { equipmentEvents } from '../../events';
import { EquipItem } from '../EquipItem';
import { type ComposeConds, EnumComposeEquipCond } from './conditions';
import { PanelEquipmentFuseNew } from './PanelEquipmentFuseNew';

const { Stage, Star, Sex, Part } = EnumComposeEquipCond;
const stageGrid = { columns: 3, across: 204, down: 85 };

const buttonsOf = (box: Sprite) =>
  box.children.filter((node): node is Picture => node instanceof Picture && !node.name);
const TxtStarSex = (star: number, sex: number) =>
  `${['一星', '二星', '三星'][star - 1] ?? '0星'}${sex <= 1 ? '男装' : '女装'}`;

class SelectBtn<Value> {
  constructor(
    readonly root: Picture,
    readonly val: Value,
    text: string,
    onTap: (val: Value) => void,
  ) {
    root.findChild<Label>('Txt').text = text;
    root.sizeGrid = '21,21,24,21,0';
    root.on('click', root, () => onTap(val));
  }

  ChangeSelect(isChosen: boolean) {
    this.root.skin = isChosen ? 'Equipment/equip_btn_07.png' : 'Equipment/equip_btn_07_1.png';
    this.root.findChild<Label>('Txt').color = isChosen ? '#ffffff' : '#7b5cb8';
  }
}

class PartEquip extends CommonViewObj {
  equip: EquipItemVo | null = null;
  private readonly item = this.RootNode.addChildAt(new EquipItem(), 0);

  constructor(
    node: Sprite,
    readonly part: number,
    onTap: () => void,
  ) {
    super(node);
    set(this.item, { x: node.width / 2, y: node.width / 2 });
    node.findChild<Sprite>('ClickArea').on('click', node, () => this.equip && onTap());
  }

  SetData(piece: EquipItemVo | null) {
    this.equip = piece;
    this.item.SetEquip(piece);
    this.item.visible = !!piece;
  }

  ChangeSelect(isChosen: boolean) {
    this.RootNode.findChild('ImgSelect').visible = isChosen && !!this.equip;
  }
}

/** Chooses what to compose: star and sex, stage, and then the part. */
export class Popview_NewEquipComposeSelect extends ui.Equipment.Popview_NewEquipFuseSelectUI {
  static readonly EventComposeSelectEnd = equipmentEvents.ComposeSelectEnd;
  /** What is chosen when it opens. */
  static EquipConds: ComposeConds = [];

  private _selectConds: ComposeConds = [];
  private readonly _btnStages: SelectBtn<number>[] = [];
  private readonly _btnStarSexs: SelectBtn<[star: number, sex: number]>[] = [];
  private readonly _equipItems = equipment().allEquipParts.map(
    part => new PartEquip(this.CondPart.findChild(`${part}`), part, () => this.ChangeSelectCond({ [Part]: part })),
  );

  override onInit() {
    const buttons = buttonsOf(this.CondStarSex);
    for (const sex of [1, 2]) {
      for (let star = 1; star <= EquipmentManager.EquipMaxStar; star++)
        this.addStarSexButton(buttons.shift(), star, sex);
    }
    for (const spare of buttons) spare.visible = false;
    this.BtnClose.on('click', this, this.close, [true]);
    this.BtnOk.on('click', this, this.OnOKBtn);
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.UpdateView);
    this._selectConds = [...Popview_NewEquipComposeSelect.EquipConds];
    this.UpdateView();
  }

  override onHide() {
    Popview_NewEquipComposeSelect.EquipConds = [];
  }

  private UpdateView() {
    this.UpdateStageBtns();
    this.UpdateSelectState();
  }

  private addStarSexButton(node: Picture | undefined, star: number, sex: number) {
    const choose = () => this.ChangeSelectCond({ [Star]: star, [Sex]: sex });
    if (node) this._btnStarSexs.push(new SelectBtn(node, [star, sex], TxtStarSex(star, sex), choose));
    else Debug.logWarn(`星级性别按钮 不存在:   sex=${sex} star=${star}`);
  }

  /** One stage more than the role has opened, so that the player sees what comes next. */
  private UpdateStageBtns() {
    const lowest = EquipmentManager.EquipMinComposeStage;
    const count = equipment().LvToMaxStageNum(Global.level) - lowest + 1;
    const nodes = buttonsOf(this.CondStage);
    const { x, y } = nodes[0];
    const { columns, across, down } = stageGrid;
    for (let k = this._btnStages.length; k < count; k++) {
      const node = nodes[k] ?? this.CondStage.addChild(copyOf(nodes[0]));
      set(node, { x: x + across * (k % columns), y: y + down * Math.floor(k / columns) });
      this._btnStages.push(
        new SelectBtn(node, lowest + k, `${lowest + k}阶`, stage => this.ChangeSelectCond({ [Stage]: stage })),
      );
    }
    for (const [k, node] of buttonsOf(this.CondStage).entries()) node.visible = k < count;
    this.fitBelow(this._btnStages.at(-1)?.root.y ?? y);
  }

  private fitBelow(lastRowY: number) {
    const stageBed = this.CondStage.findChild<Sprite>('Bg');
    stageBed.height = lastRowY + 88;
    this.CondPart.y = this.CondStage.y + stageBed.height + 13;
    this.BtnOk.y = this.CondPart.y + this.CondPart.findChild('Bg').height + 9;
    this.Bg.height = this.BtnOk.y - 53;
  }

  private ChangeSelectCond(values: Partial<Record<EnumComposeEquipCond, number>>) {
    Object.assign(this._selectConds, values);
    this.UpdateSelectState();
  }

  private UpdateSelectState() {
    const [stage, star, sex, part] = this._selectConds;
    for (const button of this._btnStages) button.ChangeSelect(button.val === stage);
    for (const button of this._btnStarSexs) button.ChangeSelect(button.val[0] === star && button.val[1] === sex);
    const candidates = stage && star && sex ? equipment().GetComposeTargetEquip(GoodsColor.Red, stage, sex, star) : [];
    for (const cell of this._equipItems) {
      cell.SetData(candidates.findLast(piece => piece.pos === cell.part) ?? null);
      cell.ChangeSelect(cell.part === part);
    }
    this.BtnOk.disabled = !(stage && star && sex && part);
  }

  private OnOKBtn() {
    const [stage = 0, , , part] = this._selectConds;
    const recipe = equipment().GetEquipComposeCfg(stage);
    if (!recipe) Tips.ShowTip('该等阶装备无法合成');
    else if (recipe.level > Global.level) Tips.ShowTip(`该等阶装备合成需要${recipe.level}级开启`);
    else this.handBack(this._equipItems.find(cell => cell.part === part)?.equip ?? null);
  }

  private handBack(target: EquipItemVo | null) {
    PanelEquipmentFuseNew.EquipConds = [...this._selectConds];
    PanelEquipmentFuseNew.ComposeTargetEquip = target;
    tell(equipmentEvents.ComposeSelectEnd, [target]);
    this.close();
  }
}

/** A further button like one of the layout. */
function copyOf(button: Picture): Picture {
  const { width, height, fontSize, color, bold, stroke, strokeColor, align, valign } = button.findChild<Label>('Txt');
  const look = { width, height, fontSize, color, bold, stroke, strokeColor, align, valign };
  const copy = set(new Picture(), { width: button.width, height: button.height });
  copy.addChild(set(new Label(), look, { name: 'Txt' }));
  return copy;
}
