import type { PageBean } from '@common/bean/commonBeans';
import { orRefusal, Refusal } from '@common/network/failures';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { GroupDetailBean } from '../bean/GroupDetailBean';
import type { GroupMember, GroupOffer, OpenGroup } from '../bean/groupRecords';
import type { SpellGroupInfoBean } from '../bean/SpellGroupInfoBean';

/** Requests about buying in groups. */
export class GroupApi {
  static groupList(type: string, page: number) {
    return Http.get<PageBean<GroupOffer>>('api/app/spell/group', { type, page });
  }

  /** How many of the user's group orders wait for payment, run, and are done. */
  static myGroup() {
    return Http.get<{ wait_for_pay: number; spelling: number; finished: number }>('api/app/my/spell/group');
  }

  static groupLikeList() {
    return Http.get<{ book?: GroupOffer[]; course?: GroupOffer[] }>('api/app/mysqlSpell/also/like');
  }

  static groupDetail(groupId: number) {
    return Http.get<GroupDetailBean>(path`api/app/spell/group/detail/${groupId}`);
  }

  static groupUserList(groupId: number) {
    return Http.get<GroupMember[]>(path`api/app/spell/group/users/${groupId}`);
  }

  /** On what terms groups get something. If the school refuses to say, it is sold to everybody alone. */
  static async offerFor(kind: 'course' | 'class' | 'goods', id: number) {
    const offer = await orRefusal(Http.get<SpellGroupInfoBean | null>(path`api/app/spellGroupInfo/${id}/${kind}`));
    return offer instanceof Refusal ? null : offer;
  }

  /** The groups of an offer that others can join. */
  static spellGroupJoin(offerId: number) {
    return Http.get<PageBean<OpenGroup>>(path`api/app/spellGroup/${offerId}`);
  }
}
