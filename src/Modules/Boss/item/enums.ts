/** The horizontal scale of a skeleton: all are drawn looking left. */
export enum faceLook {
  left = 1,
  right = -1,
}

export enum RoleItemState {
  enter = 0,
  normal = 1,
  dead = 2,
}
