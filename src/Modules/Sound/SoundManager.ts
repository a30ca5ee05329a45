/*
 * Finds music and sounds by the type of their table rows and plays them. `PlayMusic` takes a track
 * that is there, or loads it and is called again by the loader; `changeMusic` then fades the old
 * track out and `startMusic` the new one in, both through the one fade that `MusicVolChangeCB`
 * moves on. `TimeLoop` notices when a playlist track is over and has the next one chosen. On the
 * mini-game host, players come from a pool and return to it. `Init` must run first, as it builds
 * the tables and starts the loop.
 */
import { Debug, Dictionary, getInstance } from '../../Common';
import { Loader } from '../../Core/Loader/Loader';
import { LoaderPriority } from '../../Core/Loader/LoaderPriority';
import { call, clock, type Fn, files, sound } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { RandomCountInRange } from '../CardFight/CommonUse/RandomCountInRange';
import { EnumMusicType } from '../Common/enums';
import { Global } from '../Common/Global';
import { rowsOf } from '../Config/rowsOf';
import type { MusicData, SoundData } from '../Config/Tables';
import { orders } from '../Order/OrderManager';
import { WxInnerAudio } from './WxInnerAudio';

/** `type` of a row, as a number or as text. */
type Type = number | string;

/**
 * The `loopType` of rows whose track is followed by another when its time is up.
 */
const playlist = 1;
/** Between two tracks: ms there and back, and how low the music goes. */
const fadeTime = 2000;
const quiet = 0.1;

/** Plays music, one track at a time, and sounds. The mini-game host has players of its own, without fades. */
export class SoundManager extends BaseManager {
  private _musicDatas: Dictionary<MusicData> | null = null;
  private _soundDatas: Dictionary<SoundData> | null = null;

  /** The music that plays or is about to. */
  private _desMusicType: Type | null = null;
  /**
   * The music started last. During a fade-out it still names the old one, and it is null until
   * something has played.
   */
  private _preMusicType: Type | null = null;
  private _nextMusicPath = '';
  /** When a track that plays once is over; 0 for none. */
  private _musicEndTime = 0;

  /**
   * The state of the one fade there can be; a new `MusicVolTween` overwrites all of it, the
   * callback included.
   */
  private _musicChangeMaxTime = fadeTime;
  private _musicHasChangedTime = 0;
  private _musicStartVol = 0;
  private _musicDesVol = 0;
  private _musicVolChangeSpeed = 0;
  private _musicChangeEndCB: Fn | null = null;

  private _inLoadMusics: string[] = [];
  /** Tracks that are still loading, but no longer wanted. */
  private _hasCancelLoadMusics: string[] = [];

  /**
   * Kept out of `_wxAudioInPlays`, so that `freeWxPlayers` can't put it into the pool.
   */
  private wxBgmAudio: WxInnerAudio | null = null;
  private _wxInnerAudioPool: WxInnerAudio[] = [];
  private _wxAudioInPlays: WxInnerAudio[] = [];

  Init() {
    this._musicDatas = byType(rowsOf('MusicData'), '背景音');
    this._soundDatas = byType(rowsOf('SoundData'), '音效');
    clock.every(100, this, this.TimeLoop);
  }

  // Music

  /** Music that plays already goes on, unless `path` names a track. */
  PlayMusic(type: Type, path: string | null = null, loadedCB = false) {
    // A new request cancels the loads under way. This comes before the check below, so asking for
    // the music that plays already also drops a load that was to replace it.
    if (!loadedCB) this._hasCancelLoadMusics.push(...this._inLoadMusics.splice(0));
    else if (!this.isStillWanted(path!)) return;
    // The loose comparison lets 3 match "3", as types come in both forms.
    if (!path && type == this._desMusicType) return;
    const row = this._musicDatas!.get(type);
    if (!row) return Debug.logWarn(`背景音乐未配置(MusicData.csv)该播放位置,  type=${type}`);

    this._nextMusicPath = path ?? this.chooseTrack(row);
    if (Global.IsWeiXin) return this.playWxMusic();
    const music = getInstance(Loader).getRes(this._nextMusicPath);
    if (music) this.changeMusic(type, row, music.duration || 5);
    else if (loadedCB) this._nextMusicPath = '';
    else this.loadMusic(type, this._nextMusicPath);
  }

  OnMusicEnd() {
    const type = this._preMusicType;
    if (type === null) return;
    const row = this._musicDatas?.get(type);
    // Naming the track gets it past the check in `PlayMusic` for music that plays already.
    if (row?.otherPaths) this.PlayMusic(type, this.chooseTrack(row));
  }

  /** What the main city sounds like: the order that is under way has its own music. */
  reviveMainMusic() {
    const monster = orders().MonsterData;
    if (!monster || monster.IsMonster) return this.PlayMusic(String(EnumMusicType.MainUI));
    const { MainOrder, DailyOrder, BossOrder } = EnumMusicType;
    // Types 0 and 1 give the main order, 2 the daily one and 3 the boss. Anything higher finds no
    // entry and leaves the music as it is.
    const type = [MainOrder, DailyOrder, BossOrder][Math.max(1, monster.pdOrder.type) - 1];
    if (type) this.PlayMusic(String(type));
  }

  /** Never the track chosen last, if there is another. */
  private chooseTrack({ path, otherPaths }: MusicData): string {
    if (!otherPaths) return path;
    const [first, second = first] = RandomCountInRange(otherPaths.length, 2);
    return otherPaths[otherPaths[first] === this._nextMusicPath ? second : first];
  }

  private loadMusic(type: Type, path: string) {
    this._inLoadMusics.push(path);
    // What the screen itself needs loads before its music.
    const play = () => this.PlayMusic(type, path, true);
    getInstance(Loader).load(path, path, play, null, null, LoaderPriority.LOWEST);
  }

  private isStillWanted(path: string): boolean {
    const isCancelled = this._hasCancelLoadMusics.includes(path);
    const list = isCancelled ? this._hasCancelLoadMusics : this._inLoadMusics;
    // A callback uses up one entry. If a track was cancelled and then asked for again, the first
    // callback removes the cancelled entry and the next one may play.
    list.splice(list.indexOf(path), 1);
    return !isCancelled;
  }

  private changeMusic(type: Type, row: MusicData, seconds: number) {
    this._desMusicType = type;
    // A fade still under way must not reach its callback, which would start the music this one
    // replaces.
    clock.stop(this, this.MusicVolChangeCB);
    if (this._preMusicType == null) return this.startMusic(type, row, this._nextMusicPath, seconds);
    // Otherwise the old playlist could run out during the fade and ask for its next track.
    if (row.loopType !== playlist) this._musicEndTime = 0;
    // Meanwhile another screen may ask for music that still has to load.
    const path = this._nextMusicPath;
    this.MusicVolTween(quiet, fadeTime, () => {
      const index = row.otherPaths?.indexOf(path) ?? -1;
      // After a fade-out the length comes from the row: the second of `otherPaths` takes the
      // second of `otherMusicTimes`, and a track without an entry counts as 30 seconds.
      this.startMusic(type, row, path, index < 0 || !row.otherMusicTimes ? 30 : row.otherMusicTimes[index]);
    });
  }

  private startMusic(type: Type, row: MusicData, path: string, seconds: number) {
    this.MusicVolTween(row.vol, fadeTime, null, quiet);
    sound.playMusic(path, row.loopType);
    // A playlist track of 12.5 seconds ends 12500 ms from now; 0 keeps `TimeLoop` from acting on
    // other music.
    this._musicEndTime = row.loopType === playlist ? clock.now + Math.floor(seconds * 1000) : 0;
    this._preMusicType = type;
  }

  MusicVolTween(endVol: number, time: number, callback: Fn | null = null, startVol = sound.musicVolume) {
    sound.musicVolume = startVol;
    this._musicChangeMaxTime = time;
    this._musicHasChangedTime = 0;
    this._musicStartVol = startVol;
    this._musicDesVol = endVol;
    // Volume per ms: from 1 down to 0.1 in 2000 ms is -0.00045, so after 1000 ms the volume is
    // 0.55.
    this._musicVolChangeSpeed = (endVol - startVol) / time;
    this._musicChangeEndCB = callback;
    clock.everyFrames(1, this, this.MusicVolChangeCB);
  }

  MusicVolChangeCB() {
    this._musicHasChangedTime += clock.delta;
    if (this._musicHasChangedTime < this._musicChangeMaxTime) {
      sound.musicVolume = this._musicStartVol + this._musicVolChangeSpeed * this._musicHasChangedTime;
      return;
    }
    // Stopped before the callback, which may start the next fade with this same handler; stopping
    // afterwards would end that one.
    clock.stop(this, this.MusicVolChangeCB);
    // The last frame may run past the end, so the target is set exactly.
    sound.musicVolume = this._musicDesVol;
    call(this._musicChangeEndCB);
  }

  // Sounds

  PlaySound(type: Type) {
    if (Global.IsWeiXin) return this.WxPlaySound(type);
    const row = this.soundRow(type);
    if (!row) return;
    const path = Global.IsNative ? row.nativePath : row.path;
    sound.playSound(path);
    sound.setSoundVolume(path, row.vol);
  }

  GetSoundPath(type: Type): SoundData | null {
    return this._soundDatas?.get(type) ?? null;
  }

  private soundRow(type: Type) {
    const row = this.GetSoundPath(type);
    // Silent until `Init` has built the table, as every type would be missing before that.
    if (this._soundDatas && !row) Debug.logWarn(`音效未配置(SoundData.csv)该播放位置,  type=${type}`);
    return row;
  }

  // The mini-game host

  GetWxInnerAudio(): WxInnerAudio {
    return this._wxInnerAudioPool.shift() ?? new WxInnerAudio();
  }

  WxPlaySound(type: Type) {
    const row = this.soundRow(type);
    if (!row || this.Muted || this.SoundMuted) return;
    const audio = this.GetWxInnerAudio();
    audio.play(false, row.vol, row.path);
    this._wxAudioInPlays.push(audio);
  }

  /** After a stay in the background. */
  RePlayBgm() {
    this.wxBgmAudio?.play(true, this.wxMusicVolume);
  }

  /** Ends the sounds of a file. */
  DestroyInnerAudio(path: string) {
    const name = files.version(path);
    // `src` holds an address rather than the path, so the players are found by the name from
    // `files.version`.
    this.freeWxPlayers(({ wxInnerAudio }) => String(wxInnerAudio.src).includes(name), true);
  }

  private playWxMusic() {
    this.wxBgmAudio ??= this.GetWxInnerAudio();
    this.wxBgmAudio.play(true, this.wxMusicVolume, this._nextMusicPath);
  }

  private get wxMusicVolume() {
    // Muted music plays on at volume 0, so that unmuting only has to raise the volume.
    return this.Muted || this.MusicMuted ? 0 : 1;
  }

  private freeWxPlayers(isOver: (audio: WxInnerAudio) => boolean, stop = false) {
    const over = this._wxAudioInPlays.filter(isOver).reverse();
    this._wxAudioInPlays = this._wxAudioInPlays.filter(audio => !over.includes(audio));
    // Players leave the list in use as they enter the pool, so none can be handed out while it
    // still counts as playing.
    this._wxInnerAudioPool.push(...over);
    if (stop) for (const { wxInnerAudio } of over) wxInnerAudio.stop();
  }

  private muteWxPlayers() {
    if (this.wxBgmAudio) this.wxBgmAudio.wxInnerAudio.volume = this.wxMusicVolume;
    if (this.Muted || this.SoundMuted) this.freeWxPlayers(() => true, true);
  }

  // Switches

  get SoundMuted() {
    return sound.soundMuted;
  }
  set SoundMuted(muted: boolean) {
    sound.soundMuted = muted;
    // The players of the mini-game host have to be told separately, here as in the other two
    // setters.
    this.muteWxPlayers();
  }

  get MusicMuted() {
    return sound.musicMuted;
  }
  set MusicMuted(muted: boolean) {
    sound.musicMuted = muted;
    this.muteWxPlayers();
  }

  get Muted() {
    return sound.muted;
  }
  set Muted(muted: boolean) {
    sound.muted = muted;
    this.muteWxPlayers();
  }

  TimeLoop() {
    this.freeWxPlayers(audio => audio.endTime < clock.now);
    if (!(this._musicEndTime > 0 && this._musicEndTime <= clock.now)) return;
    // Cleared first: the next track may have to load or wait for a fade, and each tick until then
    // would choose yet another.
    this._musicEndTime = 0;
    this.OnMusicEnd();
  }

  /** The music goes on at the login. */
  override CleanData() {}
}

function byType<Row extends MusicData | SoundData>(rows: Row[] | null, title: string): Dictionary<Row> {
  const table = new Dictionary<Row>();
  for (const row of rows ?? []) {
    const earlier = table.get(row.type);
    if (earlier) {
      Debug.logWarn(`${title}配置(type 字段)重复:   id=${row.id} 和 id=${earlier.id},  type=${row.type}`);
    }
    // Of two rows with the same type, the later one wins.
    table.set(row.type, row);
  }
  return table;
}

export const sounds = () => getInstance(SoundManager);
