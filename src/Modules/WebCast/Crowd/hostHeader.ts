import { getInstance } from '../../../Common';
import type { Label, Sprite } from '../../../engine';
import { WebCastManager } from '../WebCastManager';

/** The nodes of the kit's `HostHeader`. */
interface Nodes {
  otherRoomName: Label;
  otherRoomLvBox: Sprite;
  otherRoomLevel: Label;
}

/** Tells whose room the player is visiting. */
export function showHost({ otherRoomName, otherRoomLvBox, otherRoomLevel }: Nodes) {
  const host = getInstance(WebCastManager).otherWebCastInfo;
  otherRoomName.text = host?.role_name ?? '';
  otherRoomLvBox.x = otherRoomName.x + otherRoomName.width;
  otherRoomLevel.text = host?.live_level ?? '';
}
