import { BaseModel } from '../../Manager/BaseModel';
import type { Pool } from './enums';

/** The protocol has no messages for draws: nothing is sent, and nothing comes. */
export class DrawModel extends BaseModel {
  override InitTocHandle() {}

  GetDrawInfoTos(_type: Pool) {}

  DrawGetTos(_type: Pool, _costType: number, _cnt: number) {}

  onDrawInfoToc() {}

  onDrawGetToc() {}
}
