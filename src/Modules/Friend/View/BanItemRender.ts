import { getInstance } from '../../../Common';
import type { Box } from '../../../engine';
import { FriendModel } from '../FriendModel';
import { PersonRow } from './PersonRow';

export class BanItemRender extends PersonRow {
  protected override readonly showsVip = false;

  constructor(cell: Box) {
    super(cell);
    this.onTap('cancelBtn', ({ role_id }) => getInstance(FriendModel).cancelBan(role_id));
  }
}
