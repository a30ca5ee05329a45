import { Global } from '../Common/Global';

/** Travels with a share, from the player who shares to the one who follows. */
export class ShareExtInfo {
  roleId = 0;
  shareId = 0;

  static code(shareId: number): string {
    return `${Global.role_id},${shareId}`;
  }

  static decode(ext: string | null | undefined): ShareExtInfo {
    const info = new ShareExtInfo();
    const parts = ext?.split(',').map(Number) ?? [];
    if (parts.length === 2) [info.roleId, info.shareId] = parts;
    return info;
  }
}
