/** A value that compares itself. */
export interface IEquals {
  equals(other: any): boolean;
}
