import { views } from '../../../Core/View/UIManager';
import type { Box, Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { p_redpacket } from '../../Net/Proto';
import { isOpenable, ownShareOf } from '../envelopes';
import { GuildRedEnvelopeDetailView } from './GuildRedEnvelopeDetailView';
import { headIn } from './headIn';

export class RedEnvelopeItemRender extends BaseItemRender {
  private readonly head = headIn(this.nodeItem);
  private id = 0;

  constructor(cell: Box) {
    super(cell);
    cell.on('click', this, () => views().popView(GuildRedEnvelopeDetailView, [this.id]));
  }

  SetData(envelope: p_redpacket) {
    const isSealed = isOpenable(envelope);
    const shown = { imgUnopenedBase: isSealed, btnOpen: isSealed, imgOpenedBase: !isSealed, textOpened: !isSealed };
    for (const [name, visible] of Object.entries(shown)) this.nodeItem.findChild(name).visible = visible;
    this.id = envelope.id;
    this.head.setData(envelope.hero_id);
    this.nodeItem.findChild<Label>('textName').text = envelope.role_name;
    this.nodeItem.findChild<Label>('textOpened').text = ownShareOf(envelope) ? '已领取' : '已抢完';
  }
}
