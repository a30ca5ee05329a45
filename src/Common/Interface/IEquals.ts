/** A value that compares itself. */
export interface IEquals {
  equals(other: unknown): boolean;
}
