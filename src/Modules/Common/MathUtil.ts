export class MathUtil {
  /** A whole number from `min` up to, but not including, `max`. */
  static rangle(max: number, min = 0): number {
    return Math.floor(min + Math.random() * (max - min));
  }
}
