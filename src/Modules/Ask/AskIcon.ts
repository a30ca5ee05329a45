/** How far a feature with opening hours is. */
export enum AskIcon {
  close = 0,
  ready = 1,
  open = 2,
}
