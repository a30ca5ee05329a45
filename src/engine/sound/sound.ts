import { files } from '../files/files';
import { adapters, type Playing } from '../host/adapters';
import { host } from '../host/host';

/** One channel of music, and effects by file. */
class Sound {
  private music: { path: string; loops: number; playing: Playing | null } | null = null;
  private effects = new Map<string, Playing[]>();
  private volumes = new Map<string, number>();
  private volume = 1;
  private silentMusic = false;
  private silentSounds = false;
  private silent = false;

  constructor() {
    host.on('hide', this, this.sleep, [true]);
    host.on('show', this, this.sleep, [false]);
  }

  /** Replaces the track that plays; 0 loops is endless. */
  playMusic(path: string, loops = 0) {
    this.stopMusic();
    this.music = { path, loops, playing: null };
    this.adjust();
  }

  stopMusic() {
    this.music?.playing?.stop();
    this.music = null;
  }

  /** 0 to 1; holds for later tracks too. */
  get musicVolume() {
    return this.volume;
  }
  set musicVolume(volume: number) {
    this.volume = Math.max(0, Math.min(1, volume));
    this.adjust();
  }

  playSound(path: string, loops = 1) {
    if (!path || this.silent || this.silentSounds) return;
    const playing = this.start(path, loops, this.volumes.get(path) ?? 1, true);
    if (!playing) return;
    const recent = this.effects.get(path) ?? [];
    recent.push(playing);
    // Older ones have ended long ago.
    this.effects.set(path, recent.slice(-8));
  }

  /** For the sounds of a file that play now and for later ones. */
  setSoundVolume(path: string, volume: number) {
    this.volumes.set(path, volume);
    for (const playing of this.effects.get(path) ?? []) playing.volume = volume;
  }

  stopSound(path: string) {
    for (const playing of this.effects.get(path) ?? []) playing.stop();
    this.effects.delete(path);
  }

  get musicMuted() {
    return this.silentMusic;
  }
  set musicMuted(muted: boolean) {
    this.silentMusic = muted;
    this.adjust();
  }

  get soundMuted() {
    return this.silentSounds;
  }
  set soundMuted(muted: boolean) {
    this.silentSounds = muted;
    if (muted) this.stopSounds();
  }

  /** Music and effects alike. */
  get muted() {
    return this.silent;
  }
  set muted(muted: boolean) {
    this.silent = muted;
    if (muted) this.stopSounds();
    this.adjust();
  }

  /** A muted track goes on unheard; one that was asked for in silence starts with the first tone. */
  private adjust() {
    const { music } = this;
    if (!music) return;
    const volume = this.silent || this.silentMusic ? 0 : this.volume;
    if (music.playing) music.playing.volume = volume;
    else if (volume > 0) music.playing = this.start(music.path, music.loops, volume);
  }

  private stopSounds() {
    for (const path of [...this.effects.keys()]) this.stopSound(path);
  }

  private start(path: string, loops: number, volume: number, isEffect = false): Playing | null {
    try {
      return adapters.player.play(files.address(path), loops, volume, isEffect);
    } catch (error) {
      console.warn(`No sound from ${path}:`, error);
      return null;
    }
  }

  private sleep(asleep: boolean) {
    adapters.player.sleep?.(asleep);
  }
}

export const sound = new Sound();
