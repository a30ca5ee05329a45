/** The way to the SDK of one platform. Its answers come back later, by other ways. */
export abstract class SDKBase {
  /** Called once, right after it was made. */
  abstract InitSDK(): void;

  /** Performs a step by its name, and ignores the ones it doesn't know. `params` are the fields, joined by ",". */
  abstract CallSDKFun(funName: string, params: string | null): void;
}

/** Joins the fields of a step. Nothing is escaped in them, so signs that separate are written in their wide form. */
export function joinFields(...values: (string | number | null | undefined)[]): string {
  return values.map(value => String(value ?? '').replace(/[,#]/g, sign => (sign === ',' ? '，' : '＃'))).join(',');
}
