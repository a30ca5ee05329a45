import { put } from '../../Common';
import type { p_live_chat, p_live_guest } from '../Net/Proto';

const listMax = 100;

export const byContribution = (a: p_live_guest, b: p_live_guest) => b.value - a.value;

/** Who is in a room, and what they have said and given. */
export class Audience {
  /** Oldest first. A list that was handed out stays as it is. */
  lines: p_live_chat[] = [];
  /** Whoever has given most comes first. Changed in place. */
  readonly guests: p_live_guest[] = [];

  hear(lines: p_live_chat[]) {
    this.lines = [...this.lines, ...lines].slice(-listMax);
  }

  welcome(guests: p_live_guest[]) {
    for (const guest of guests) put(this.guests, guest, 'id');
    this.guests.sort(byContribution);
  }

  seeOff(id: number) {
    const index = this.guests.findIndex(guest => guest.id === id);
    if (index >= 0) this.guests.splice(index, 1);
  }
}
