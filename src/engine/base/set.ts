/** `Object.assign` that only takes members which the target has: `set(new Label(), { text, visible: false })`. */
export const set: <T extends object>(target: T, ...values: (Partial<NoInfer<T>> | null | undefined)[]) => T =
  Object.assign;
