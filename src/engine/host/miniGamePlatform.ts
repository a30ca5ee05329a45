/** What the game uses of the mini-game platform and of the publisher's SDK there. */

/** A call's own fields, and the functions that get its outcome. */
type Call<Result, Fields = unknown> = Fields & { success?(result: Result): void; fail?(reason: unknown): void };

export interface PhoneInfo {
  SDKVersion: string;
  version: string;
  model: string;
  brand?: string;
  system?: string;
  platform?: string;
  screenWidth?: number;
  screenHeight?: number;
}

export interface RewardedVideo {
  load(): Promise<void>;
  show(): Promise<void>;
  onLoad(listener: () => void): void;
  onError(listener: () => void): void;
  /**
   * The result may be missing, so a listener must allow for undefined before it reads `isEnded`.
   */
  onClose(listener: (result?: { isEnded: boolean }) => void): void;
}

export interface PlatformAudio {
  src: string;
  autoplay: boolean;
  loop: boolean;
  volume: number;
  /** Seconds, once it is known. */
  readonly duration?: number;
  seek(seconds: number): void;
  play(): void;
  pause(): void;
  stop(): void;
  destroy(): void;
}

/**
 * `Host.detect` accepts the global `wx` as this platform only if it has a `login`; otherwise
 * `host.wx` is null.
 */
export interface MiniGamePlatform {
  /**
   * `timeout` stands among the call's own fields, so it must be given, while `success` and `fail`
   * may be left out.
   */
  login(call: Call<{ code?: string }, { timeout(): void }>): void;
  getSystemInfo(call: Call<PhoneInfo>): void;
  getUpdateManager(): { onUpdateReady(listener: () => void): void; applyUpdate(): void };
  setEnableDebug(options: { enableDebug: boolean }): void;
  onShow(listener: () => void): void;
  onHide(listener: () => void): void;
  shareAppMessage(message: { imageUrl: string }): void;
  getShareInfo(call: Call<{ encryptedData: string; iv: string }, { shareTicket: string }>): void;
  /**
   * `Answer` is the caller's word for what comes back: nothing checks it at run time, and `data`
   * may be missing.
   */
  request<Answer>(call: Call<{ data?: Answer }, { url: string; data: object }>): void;
  createRewardedVideoAd(options: { adUnitId: string }): RewardedVideo;
  createInnerAudioContext(): PlatformAudio;
}

/** What the publisher knows of a player. */
export interface PublisherLogin {
  isLogin?: boolean;
  userInfo?: { openid: string; time?: number };
  sessionID: string;
  signRalo?: string;
  shareTicketRalo?: string;
}

export interface Shared {
  shareTickets?: string[];
}

interface Purchase {
  /** 1: nothing is really paid. */
  env: 0 | 1;
  offerId: string;
  platform: string;
  buyQuantity: number;
  zoneId: number;
}

/**
 * Only `login` gives a promise. The methods that take a `Call` return nothing to wait for; their
 * outcome comes through `success` or `fail`.
 */
export interface Publisher {
  login(): Promise<PublisherLogin>;
  devLog(title: string, details: unknown): void;
  eventLog(entry: { event: string; server?: string; roleid?: string; rolename?: string }): void;
  loginServer(call: Call<unknown>): void;
  createRole(call: Call<unknown>): void;
  requestMidasPayment(call: Call<{ ptPayNum: string }, Purchase>): void;
  onShareAppMessage(call: Call<Shared, { title: string; ext: string; imageUrl: string }>): void;
}

/**
 * `host.publisher` holds this class itself, not an instance, so its user must construct one with a
 * config before calling anything.
 */
export type PublisherClass = new (config: object) => Publisher;
