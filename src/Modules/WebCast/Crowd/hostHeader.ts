import type { Label, Sprite } from '../../../engine';
import { room } from '../WebCastManager';

/** The nodes of the kit's `HostHeader`. */
interface Nodes {
  otherRoomName: Label;
  otherRoomLvBox: Sprite;
  otherRoomLevel: Label;
}

/** Tells whose room the player is visiting. */
export function showHost({ otherRoomName, otherRoomLvBox, otherRoomLevel }: Nodes) {
  const host = room().otherWebCastInfo;
  otherRoomName.text = host?.role_name ?? '';
  otherRoomLvBox.x = otherRoomName.x + otherRoomName.width;
  otherRoomLevel.text = host?.live_level ?? '';
}
