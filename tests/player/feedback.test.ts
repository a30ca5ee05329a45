/*
 * Sends feedback from the settings and checks what stays in the input box: thanked text goes, an
 * empty box is refused, and words typed while a request is under way are kept.
 */
import { expect, test } from 'vitest';
import { icons } from '../../src/Modules/Common/links/icons';
import { GMView } from '../../src/Modules/GM/View/GMView';
import { enterAsSample } from '../entry';
import { gone, see, touch, touchIcon } from '../game';

test('what the makers have thanked for is not sent again, and what was added meanwhile is', async () => {
  const { door } = await enterAsSample();
  await touchIcon(icons.Icon_Setting);
  await touch('意见反馈');
  const { inputTxt, btnOk } = await see(GMView);
  inputTxt.type('太好玩了');
  await touch(btnOk);
  await see('感谢反馈');
  expect(inputTxt.text).toBe('');
  await touch(btnOk);
  await see('写几句话再提交吧');

  // The slow answer leaves time to type on before the thanks arrive.
  door.delay = 500;
  inputTxt.type('还想要');
  await touch(btnOk);
  inputTxt.type('更多关卡');
  // Too early: nothing goes out.
  await touch(btnOk);
  // The first thanks must vanish, or the next wait would find them again.
  await gone('感谢反馈');
  await see('感谢反馈');
  expect(inputTxt.text).toBe('还想要更多关卡');
});
