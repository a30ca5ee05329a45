/** The screen of a list from which things are picked, as its cells see it. */
export interface Picker<Thing> {
  isPicked(thing: Thing): boolean;
  onItemClick(thing: Thing): void;
}
