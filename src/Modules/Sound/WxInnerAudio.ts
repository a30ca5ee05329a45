import { clock, files, host, set } from '../../engine';

/** A player of the mini-game host. */
export class WxInnerAudio {
  private static ID = 0;

  id = WxInnerAudio.ID++;
  wxInnerAudio = host.wx!.createInnerAudioContext();
  startTime = 0;
  endTime = 0;

  /** From the beginning; without a path, what it played last. */
  play(loop: boolean, volume: number, path?: string) {
    const audio = this.wxInnerAudio;
    set(audio, { autoplay: true, loop, volume });
    if (path) audio.src = files.address(path);
    this.startTime = clock.now;
    this.endTime = clock.now + (audio.duration || 0) * 1000;
    audio.seek(0);
    audio.play();
  }

  Destroy() {
    this.wxInnerAudio.destroy();
  }
}
