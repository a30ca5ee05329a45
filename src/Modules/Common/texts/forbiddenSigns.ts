/** Signs that no name of a player may have. */
export const hasForbiddenSign = (name: string) =>
  /[ !#$&'()*,./:;<=>?@[\\\]^`{|}~—‘“”…、。【】！（），：；？￥]/.test(name);
