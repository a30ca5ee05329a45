/*
 * Binds the pictures and figures of three shops, the mall, the mystery shop and the dust shop, to
 * their paths. The drawing is done in the three modules of the Dust folder.
 */
import { numbered, pictures } from '../declare';
import { soldOut } from '../selling';
import * as dust from './Dust/apothecary';
import * as mall from './Dust/mall';
import * as mystery from './Dust/mystery';

/**
 * The diamond packs are numbered rather than listed. Their count comes from the mall's own list of
 * hoards, so a hoard added there needs no new entry here.
 */
export default pictures(
  {
    'res/Image/Background/shop_bg.png': mall.shopFloor,
    'res/Image/Shop/awning.png': mall.awning,
    'res/Image/Shop/display.png': mall.display,
    'res/DragonBones/Shop/assistant.sk': mall.assistant,
    'Shop/sign.png': mall.hangingSign,
    'Shop/niche.png': mall.niche,
    'Shop/velvetNiche.png': mall.velvetNiche,
    'Shop/discount.png': mall.discountTag,
    'Shop/soldOut.png': soldOut,

    'res/Image/Shop/mystery_bg.png': mystery.tent,
    'res/Image/Shop/mystery_002.png': mystery.table,
    'res/DragonBones/Shop/seer.sk': mystery.seer,
    'Shop/tarot.png': mystery.tarot,

    'res/Image/Dust/apothecary.jpg': dust.apothecary,
    'res/Image/Dust/counter.png': dust.counter,
    'res/DragonBones/Dust/keeper.sk': dust.keeper,
    'Dust/stardust.png': dust.stardust,
    'Dust/bellJar.png': dust.bellJar,
  },
  numbered(mall.packCount, n => `res/Image/pay/picture_${n}.png`, mall.hoard),
);
