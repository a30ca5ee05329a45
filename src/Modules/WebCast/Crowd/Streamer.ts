import { SkeletonPlayer, type Sprite, set } from '../../../engine';
import { growth } from '../../GrowSys/GrowSysManager';
import { room } from '../WebCastManager';

/** The skeleton of the host whose room the player is in. */
export function hostFigureUrl(): string {
  const host = room().otherWebCastInfo;
  const fashions = growth();
  return host ? fashions.getFashionSKUrl(host.fashion_id, host.role_sex) : fashions.getMyFashionSKUrl();
}

/** The figure on air. Whatever it is asked to do, it does once, and is at ease again. */
export class Streamer {
  private player: SkeletonPlayer | null = null;

  constructor(private playerView: Sprite) {}

  initPlayer() {
    this.leave();
    const player = set(new SkeletonPlayer(), { x: 383, y: 1000, scaleX: 1.15, scaleY: 1.15 });
    this.player = this.playerView.addChildAt(player, 0);
    player.on('complete', player, () => player.play('idle'));
    player.load(hostFigureUrl());
  }

  /** Nothing happens while the figure's file isn't there. */
  act(clip: string) {
    this.player?.play(clip);
  }

  /** Acts only while the figure is at ease, so that nothing is interrupted. */
  actAtEase(clip: string) {
    if (this.player?.clips[this.player.clipIndex]?.startsWith('idle')) this.act(clip);
  }

  leave() {
    this.player?.destroy();
    this.player = null;
  }
}
