/** The switches, by the number under which server and device remember them. */
export enum SettingKey {
  Music = 9001,
  Sound = 9002,
  Length = 2,
}
