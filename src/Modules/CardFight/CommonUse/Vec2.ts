import { clamp } from '../../../Common';
import { set } from '../../../engine';

/** A point, an offset or a direction. */
export class Vec2 {
  x = 0;
  y = 0;

  static Vec2(x: number, y: number): Vec2 {
    return set(new Vec2(), { x, y });
  }

  get Length(): number {
    return Math.sqrt(this.PowLength);
  }

  get PowLength(): number {
    return this.x * this.x + this.y * this.y;
  }

  Distance(x: number, y: number): number {
    return Vec2.Vec2(this.x - x, this.y - y).Length;
  }

  NormalizeSelf() {
    set<Vec2>(this, this.NormalizeNew());
  }

  NormalizeNew(): Vec2 {
    return Vec2.Vec2(this.x / this.Length, this.y / this.Length);
  }

  /** From this direction to the other, in degrees, clockwise on the screen; -180 for the opposite one. */
  Angle(vecX: number, vecY: number): number {
    const cos = (this.x * vecX + this.y * vecY) / this.Length / Math.sqrt(vecX * vecX + vecY * vecY);
    // Rounding may leave the range.
    const angle = (Math.acos(clamp(cos, -1, 1)) * 180) / Math.PI;
    return this.x * vecY - this.y * vecX > 0 ? angle : -angle;
  }

  AngleWithVec(vec: Vec2): number {
    return this.Angle(vec.x, vec.y);
  }

  ToString(): string {
    return `(${this.x}, ${this.y})`;
  }

  Multiply(val: number, returnNew = false): Vec2 {
    const vec = returnNew ? new Vec2() : this;
    return set(vec, { x: this.x * val, y: this.y * val });
  }
}
