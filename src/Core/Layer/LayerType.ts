/** The layers of the stage, bottom to top. */
export enum LayerType {
  Scene = 0,
  UIMain = 1,
  UIView = 2,
  UIUpUIView = 3, // HUD and corner alerts
  UIPop = 4,
  UIWebCast = 5, // effects of the live room
  UIMessage = 6, // tips, alerts, awards, tutorial
  UINetView = 7, // the reconnecting cover
}
