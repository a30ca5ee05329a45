import { tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { CommonEnum } from '../Common/CommonEnum';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actInTurn, send } from '../Net/send';
import { everyApplicant, FriendList } from './enums';
import { friends } from './FriendManager';

type ListReply = Pick<proto.m_friend_list_toc, 'index' | 'list'>;

const askFor = (index: FriendList) => send(new proto.m_friend_list_tos(), { index });

/** Whoever taps on after an answer hasn't seen yet who has moved up. */
function answer(target_id: number, agree: 0 | 1) {
  actInTurn(new proto.m_friend_agree_tos(), { target_id, agree });
}

/** Speaks to the server about friends, applications and the black list. */
export class FriendModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_friend_list_toc, this.FriendInfoToc);
    this.AddTocHandle(ProtoId.m_friend_query_toc, this.FriendInfoToc);
    this.AddTocHandle(ProtoId.m_friend_agree_toc, this.FriendInfoToc);
    this.AddTocHandle(ProtoId.m_friend_delete_toc, this.FriendInfoToc);
    this.AddTocHandle(ProtoId.m_friend_del_black_toc, this.FriendInfoToc);
    this.AddTocHandle(ProtoId.m_friend_del_black_all_toc, this.FriendInfoToc);
    this.AddTocHandle(ProtoId.m_friend_set_black_toc, this.m_friend_set_black_toc);
    this.onSuccess(ProtoId.m_friend_apply_toc, this.m_friend_apply_toc);
    // Its reason shows as a tip by itself.
    this.AddTocHandle(ProtoId.m_friend_error_toc, () => {});
  }

  getFriendListInfo() {
    askFor(FriendList.Friends);
  }

  getApplyListInfo() {
    askFor(FriendList.Applicants);
  }

  getInfo() {
    for (const list of [FriendList.Friends, FriendList.Applicants, FriendList.Blocked]) askFor(list);
  }

  recommend() {
    askFor(FriendList.Recommended);
  }

  search(keyword: string) {
    send(new proto.m_friend_query_tos(), { keyword });
  }

  apply(role_id: number) {
    actInTurn(new proto.m_friend_apply_tos(), { target_id: role_id });
  }

  agree(role_id: number) {
    answer(role_id, 1);
  }

  agreeAll() {
    answer(everyApplicant, 1);
  }

  deny(role_id: number) {
    answer(role_id, 0);
  }

  denyAll() {
    answer(everyApplicant, 0);
  }

  deleteFriend(role_id: number): boolean {
    return act(new proto.m_friend_delete_tos(), { target_id: role_id });
  }

  ban(role_id: number): boolean {
    return act(new proto.m_friend_set_black_tos(), { target_id: role_id });
  }

  cancelBan(role_id: number) {
    actInTurn(new proto.m_friend_del_black_tos(), { target_id: role_id });
  }

  cancelBlackList() {
    act(new proto.m_friend_del_black_all_tos());
  }

  /** Even a refusal replaces the list that it names. */
  private FriendInfoToc({ index, list }: ListReply) {
    if (index === FriendList.Friends) friends().updateFriendList(list);
    else if (index === FriendList.Applicants) friends().updateApplyList(list);
    else if (index === FriendList.Blocked) friends().updateBanList(list);
    else if (index === FriendList.Recommended) friends().recommendToc(list);
    else if (index === FriendList.Found) friends().searchToc(list);
    tell(CommonEnum.Event_FriendUpdate);
  }

  private m_friend_set_black_toc(toc: ListReply) {
    this.FriendInfoToc(toc);
    this.getFriendListInfo();
  }

  private m_friend_apply_toc(toc: proto.m_friend_apply_toc) {
    friends().showApplyFriendResult(toc);
    this.getFriendListInfo();
  }
}
