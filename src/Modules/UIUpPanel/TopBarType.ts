/** What the top of the screen shows beside the money. */
export enum TopBarType {
  noChange = 0,
  showRole = 1,
  showBack = 2,
}
