/** What lies on a page. */
export enum ComicType {
  Bg = 0,
  Role = 1,
  Text = 2,
}
