/** A friendship on the cards of other players. What ends it can't be taken back, so it asks. */
import { getInstance } from '../../Common';
import { type Button, set } from '../../engine';
import { buttonSkins } from '../Common/nodes/buttonSkins';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import type { p_info } from '../Net/Proto';
import { Alert } from '../TipAlert/Alert';
import { friends } from './FriendManager';
import { FriendModel } from './FriendModel';

type Person = Pick<p_info, 'role_id' | 'name'>;

const befriend = { label: '加为好友', ...buttonSkins.main };

const ask = (question: string, onOk: () => void) => Alert.ShowAlert(GameStringUtil.asWritten(question), onOk, '确定');

/** The button that makes a friend ends the friendship, too, and is quiet then. Only friends talk in private. */
export function showFriendship(button: Button, talk: Button, { role_id }: Pick<p_info, 'role_id'>) {
  const isFriend = friends().isFriend(role_id);
  set(button, isFriend ? { label: '删除好友', ...buttonSkins.quiet } : befriend);
  talk.gray = !isFriend;
}

export function deleteFriend({ role_id, name }: Person, whenSent = () => {}) {
  ask(`是否删除好友${name}？`, () => {
    if (getInstance(FriendModel).deleteFriend(role_id)) whenSent();
  });
}

export function ban({ role_id, name }: Person) {
  const model = getInstance(FriendModel);
  if (!friends().isFriend(role_id)) return void model.ban(role_id);
  ask(`是否屏蔽好友${name}？屏蔽后好友关系也会解除。`, () => {
    if (model.deleteFriend(role_id)) model.ban(role_id);
  });
}
