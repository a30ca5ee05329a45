import { getInstance } from '../../../Common';
import type { Box } from '../../../engine';
import { FriendModel } from '../FriendModel';
import { PersonRow } from './PersonRow';

export class ApplyItemRender extends PersonRow {
  constructor(cell: Box) {
    super(cell);
    this.onTap('agreeBtn', ({ role_id }) => getInstance(FriendModel).agree(role_id));
    this.onTap('refuseBtn', ({ role_id }) => getInstance(FriendModel).deny(role_id));
  }
}
