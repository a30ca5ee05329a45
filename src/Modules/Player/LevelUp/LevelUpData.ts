/** What a role level opens, as the level-up panel tells it. */
export class LevelUpData {
  constructor(
    public level: number,
    public url: string,
    public desc: string,
    public title: string,
  ) {}
}
