/** Slips that the compiler must find, each beside its sound form. `npm run check` holds them; nothing here runs. */
import { AddEventDispatch, EventDispatcher, eventKey, getInstance, tell } from '../../src/Common';
import { UIManager } from '../../src/Core/View/UIManager';
import { set } from '../../src/engine';
import { BaseItemRender, type ListOf } from '../../src/Manager/BaseItemRender';
import * as ui from '../../src/ui';

const EventChanged = eventKey<[ids: number[]]>('changed');
const EventChosen = eventKey<[id: number]>('chosen');

class NameItem extends BaseItemRender<ui.Player.Panel_ServerDebugUI.list> {
  override SetData(name: string) {
    this.nodeItem.txt.text = name;
  }
}

class NoticeView extends ui.Player.Panel_ServerDebugUI {
  override onShow(_text?: string) {}
}

export class SlipsView extends ui.Player.Panel_ServerDebugUI {
  declare list: ListOf<NameItem>;

  override onInit(_id: number, _title?: string) {}

  choose(_id: number) {}

  opening(views = getInstance(UIManager)) {
    views.popView(SlipsView, [1]);
    // @ts-expect-error: parameters in the wrong order
    views.popView(SlipsView, ['title', 1]);
    // @ts-expect-error: it needs an id
    views.openView(SlipsView);

    views.openView(NoticeView);
    views.addChildView(NoticeView, this, ['text'], false);
    // @ts-expect-error: `onShow` takes a text
    views.addChildView(NoticeView, this, [1]);
  }

  lists() {
    BaseItemRender.setListHandler(this.list, NameItem);
    // @ts-expect-error: a script for other cells
    BaseItemRender.setListHandler(this.paramList, NameItem);

    BaseItemRender.setListHandler(this.list, (cell, name) => (cell.txt.text = name));
    // @ts-expect-error: a method that the cell lacks
    BaseItemRender.setListHandler(this.list, (cell, name) => cell.SetData(name));
    // @ts-expect-error: nor does it help to call the cell something else
    BaseItemRender.setListHandler(this.list, (cell: ui.Package.CommonItemUI) => cell.icon);

    this.list.getCell(0)?.renderScript?.SetData('name');
    // @ts-expect-error: a method that the script lacks
    this.list.getCell(0)?.renderScript?.setData('name');
    // @ts-expect-error: other rows
    this.list.array = [1];
  }

  nodes() {
    set(this.btnSend, { visible: false });
    // @ts-expect-error: a member that the button lacks
    set(this.btnSend, { visibel: false });

    this.btnSend.on('click', this, this.choose, [1]);
    // @ts-expect-error: no such event
    this.btnSend.on('clik', this, this.choose, [1]);
    // @ts-expect-error: the event of another kind of node
    this.btnSend.on('enter', this, this.choose, [1]);
    // @ts-expect-error: a wrong bound argument
    this.btnSend.on('click', this, this.choose, ['1']);
    // @ts-expect-error: the tap would be taken for the id
    this.btnSend.on('click', this, this.choose);
    // @ts-expect-error: a needless list
    this.btnSend.on('click', this, this.nodes, []);
  }

  bus(bus = getInstance(EventDispatcher)) {
    bus.on(EventChosen, this, this.choose);
    // @ts-expect-error: an unknown event
    bus.on('chosen', this, this.choose);
    // @ts-expect-error: the listener takes something else
    AddEventDispatch(EventChanged, this, this.choose);
    // @ts-expect-error: the event of the bus on a node
    this.on(EventChosen, this, this.choose);

    bus.event(EventChosen, 1);
    // @ts-expect-error: a wrong payload
    bus.event(EventChosen, 'one');
    // @ts-expect-error: no payload
    tell(EventChosen);

    tell(EventChanged, [[1, 2]]);
    // @ts-expect-error: the array would be spread
    tell(EventChanged, [1, 2]);
  }
}
