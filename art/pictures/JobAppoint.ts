/*
 * Declares a set of picture paths filled entirely with shared pieces and signs, with no drawing of
 * its own; both company backgrounds take the same panel.
 */
import { pictures, piece, sign } from '../declare';

export default pictures({
  'JobAppoint/chuangzaoli.png': sign('light-bulb'),
  'JobAppoint/company_no.png': piece('lock'),
  'JobAppoint/goutongli.png': sign('megaphone'),
  'JobAppoint/zhixingli.png': sign('clapper-board'),
  'JobAppoint/zr_010.png': piece('card'),
  'JobAppoint/zr_012.png': piece('card_on'),
  'res/Image/JobAppoinment/company_under_sc_bg.png': piece('panel'),
  'res/Image/JobAppoinment/company_under_sc_bg_1.png': piece('panel'),
});
