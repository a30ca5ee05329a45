import type { Picture, Sprite } from '../../../engine';

/** Units a second. */
const CLAW_MOVE_SPEED = 60;
const returnSpeed = 240;
const CLAW_MIN_Y = -341;
/** Where it grips a doll of the base height. */
const CLAW_MAX_Y = 12;
const BASE_ICON_HEIGHT = 112;
/** It waits for a slow reply here, well above the tallest doll. */
const lowestWait = -140;
const CLAW_ROTATION = 25;
const CLAW_CLOSE_DISTANCE = 30;
/** How far the idle claw travels to each side, and the angle of that swing in a second. */
const travel = { reach: 190, step: 0.9 };
/** The part of its distance from the middle that is left after a second. */
const centring = 0.04;

interface Nodes {
  carriage: Sprite;
  claw: Sprite;
  clawLeft: Sprite;
  clawRight: Sprite;
  iconOnClaw: Picture;
}

/** Moves the claw, by some seconds at a time. */
export class Claw {
  private readonly middle: number;
  private readonly dollY: number;
  private swing = 0;
  private clawStarCatchY = CLAW_MIN_Y;
  private clawEndCatchY = CLAW_MAX_Y;

  constructor(private readonly nodes: Nodes) {
    this.middle = nodes.carriage.x;
    this.dollY = nodes.iconOnClaw.y;
    this.release();
  }

  /** Up again, and to and fro along its rail. */
  idle(seconds: number) {
    const { carriage, claw } = this.nodes;
    claw.y = Math.max(CLAW_MIN_Y, claw.y - returnSpeed * seconds);
    this.swing += travel.step * seconds;
    const goal = this.middle + Math.sin(this.swing) * travel.reach;
    carriage.x = goal + (carriage.x - goal) * centring ** seconds;
  }

  sink(seconds: number) {
    const { claw } = this.nodes;
    this.centre(seconds);
    claw.y = Math.min(lowestWait, claw.y + CLAW_MOVE_SPEED * seconds);
  }

  /** A picture that is missing has no height. */
  aimAt(dollHeight: number) {
    const taller = (dollHeight || BASE_ICON_HEIGHT) - BASE_ICON_HEIGHT;
    this.clawStarCatchY = this.nodes.claw.y;
    this.clawEndCatchY = CLAW_MAX_Y - taller;
    this.nodes.iconOnClaw.y = this.dollY + taller;
  }

  /** From 0 to 1: the arms open on the way, and close at its end. */
  descend(part: number, seconds: number) {
    const [start, end] = [this.clawStarCatchY, this.clawEndCatchY];
    const y = start + (end - start) * part;
    const closingFrom = end - CLAW_CLOSE_DISTANCE;
    this.centre(seconds);
    this.pose(y, y < closingFrom ? (y - start) / (closingFrom - start) : (end - y) / CLAW_CLOSE_DISTANCE);
  }

  /** From 0 to 1, with the doll. */
  lift(part: number) {
    this.pose(this.clawEndCatchY + (CLAW_MIN_Y - this.clawEndCatchY) * part, 0);
    this.nodes.iconOnClaw.visible = true;
  }

  release() {
    this.pose(CLAW_MIN_Y, 0);
    this.nodes.iconOnClaw.visible = false;
  }

  private centre(seconds: number) {
    const { carriage } = this.nodes;
    this.swing = 0;
    carriage.x = this.middle + (carriage.x - this.middle) * centring ** seconds;
  }

  private pose(y: number, opening: number) {
    const { claw, clawLeft, clawRight } = this.nodes;
    claw.y = y;
    clawLeft.rotation = CLAW_ROTATION * opening;
    clawRight.rotation = -clawLeft.rotation;
  }
}
