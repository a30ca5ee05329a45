import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Picture, Sprite } from '../../../engine';
import { config } from '../../Config/ConfigManager';

/** Puts dresses, by type − 1, into the kit's `RoomScene`. A place without one keeps what it has. */
export function furnish(scene: Sprite, dresses: readonly number[]) {
  dresses.forEach((id, index) => {
    const row = id ? config().GetConfigByIdAync('live_dress', id) : null;
    const icon: Picture | null = scene.findChild(`primp${index + 1}/icon`);
    if (!row || !icon) return;
    // The old piece stays in its place until the new one is there.
    loadPicture(icon, row.resources, () => ([icon.x, icon.y] = row.pos[0]));
  });
}
