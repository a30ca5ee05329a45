import { globalRow } from '../Config/globalRow';
import { PartyType } from './enums';

const setting = (id: number) => () => globalRow(id)?.global_string ?? '';

const openings: Record<number, () => string> = {
  [PartyType.barrage]: setting(424),
  [PartyType.gift]: setting(434),
  [PartyType.firePower]: () => '火力全开，绽放魅力；各位新老朋友速度前来领取你的双倍收益、墨白(SP)、林夏(SSR)碎片',
};

/** What the world's chat reads when a party begins. It shows the words between the bars as a link to the room. */
export function invitationTo(party: PartyType): string | null {
  const opening = openings[party];
  return opening ? `${opening()}，|点击快速进入直播间|` : null;
}
