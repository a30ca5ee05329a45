export enum LoaderPriority {
  HEIGH = 0,
  DEFAULT = 1,
  LOW = 2,
  LOWEST = 3,
  /** Waits until nothing else is on its way. */
  IDLE = 4,
}
