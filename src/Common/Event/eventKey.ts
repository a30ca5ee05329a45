/** The name of an event on the bus. `P` lists the values that come with it; only the compiler sees them. */
export type EventKey<P extends unknown[] = unknown[]> = string & { readonly $payload: P };

/** Declares an event of the bus: `eventKey<[cards: p_card[]]>('PostcardManager.EventChanged')`. */
export function eventKey<P extends unknown[] = []>(name: string) {
  return name as EventKey<P>;
}
