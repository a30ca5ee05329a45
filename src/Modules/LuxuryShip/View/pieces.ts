/** What the yacht screen and its pages share. */
import { getInstance, StringUtil } from '../../../Common';
import type { Label, Picture, RichText, Sprite } from '../../../engine';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { describeEffect } from '../../Common/texts/describeEffect';
import type { LuxuryShipData } from '../LuxuryShipData';
import { LuxuryShipModel } from '../LuxuryShipModel';

export const model = () => getInstance(LuxuryShipModel);

const ATTR_EFFECT = [1, 2, 3, 2011, 2012, 2013];
/** What these effects raise for the whole staff, in hundredths of a per cent. */
const ATTR_DESC: Record<number, string> = { 2011: '执行力', 2012: '沟通力', 2013: '创新力' };

/** Fills a page's "effectName1", "effectValue1" … */
export function showAttributes(page: Sprite, ship: LuxuryShipData) {
  for (const [i, effect] of ATTR_EFFECT.entries()) {
    const [name, value] = describeEffect(effect, ship.getEffectById(effect));
    page.findChild<Label>(`effectName${i + 1}`).text = name;
    page.findChild<Label>(`effectValue${i + 1}`).text = value && `+${value}`;
    if (!ATTR_DESC[effect]) continue;
    const share = `(全员${ATTR_DESC[effect]}<#0077dc>+${(Number(value) / 100).toFixed(2)}%</>)`;
    page.findChild<RichText>(`descValue${i + 1}`).innerHTML = value && StringUtil.Str2ColorCode(share);
  }
}

/** `first` is the number in the name of the row's first star. */
export function lightStars(row: Sprite, count: number, first = 1) {
  for (const [i, star] of numberedChildren<Picture>(row, 'star', first).entries()) {
    star.skin = i < count ? 'Common/start_off.png' : 'Common/start_no.png';
  }
}
