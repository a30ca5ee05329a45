import { soulMate } from './script';

export const ge = soulMate(1, '沈清歌');
export const wei = soulMate(2, '夏知微');
export const lu = soulMate(3, '白露');
export const gu = soulMate(4, '顾言');
export const ye = soulMate(5, '陆星野');
export const lin = soulMate(6, '江临');
