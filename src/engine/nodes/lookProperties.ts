/**
 * Gives a class a property for each value of `plain`. Nodes keep them in `$look`, which they share until one changes, and
 * hear of changes by `$changed`.
 */
export function addLookProperties<L extends object>(cls: { prototype: { $look: L; $changed(): void } }, plain: L) {
  for (const name of Object.keys(plain) as (keyof L)[]) {
    Object.defineProperty(cls.prototype, name, {
      get() {
        return this.$look[name];
      },
      set(value: unknown) {
        if (value === this.$look[name]) return;
        this.$look = { ...this.$look, [name]: value };
        this.$changed();
      },
    });
  }
}
