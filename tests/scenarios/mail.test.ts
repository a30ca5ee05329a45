import { expect, test } from 'vitest';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { Mail_SystemMailView } from '../../src/Modules/Mail/View/Mail_SystemMailView';
import { MailContentView } from '../../src/Modules/Mail/View/MailContentView';
import { bag } from '../../src/Modules/Package/PackageManager';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { enterAsSample } from '../entry';
import { answerAlert, gone, hasRedPoint, pass, see, texts, touch, touchIcon, touchOutside } from '../game';

const fragment = 1010001;
const belongings = () => [Global.role_attr.gold, bag().GetPackGoodsNumByTypeId(fragment)];

test('the player reads the mail, looks at an attachment, claims it and deletes its letter', async () => {
  await enterAsSample();
  const [gold, fragments] = belongings();
  expect(await hasRedPoint(icons.Icon_Mail)).toBe(true);
  await touchIcon(icons.Icon_Mail);
  const mailbox = await see(Mail_SystemMailView);
  await see('5/50');

  await touch('一封粉丝来信');
  await see(/第一排的那位观众/);
  await touch((await see(MailContentView)).btnReturn);

  await touch('欢迎来到星光直播');
  const letter = await see(MailContentView);
  expect(texts(letter)).not.toContain('删除');
  await touch(letter.attachmentList.cells[1]);
  await see('万能碎片', await see(ItemTip));
  await touchOutside();

  await touch('领取附件');
  await see('5000', await see(AwardsView));
  expect(belongings()).toEqual([gold + 5000, fragments + 2]);
  await touchOutside();
  expect(letter.attachmentList.cells.map(cell => cell.getImg.visible)).toEqual([true, true]);

  await touch('删除');
  await answerAlert('是否删除邮件？', '取消');
  await pass(0.5);
  await touch('删除');
  await answerAlert('是否删除邮件？');
  await gone(MailContentView);
  await gone('欢迎来到星光直播');
  await see('4/50');

  await touch(mailbox.btnReturn);
  expect(await hasRedPoint(icons.Icon_Mail)).toBe(false);
});
