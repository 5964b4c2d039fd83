import { sessionStore } from '@common/storage/sessionStore';
import { isWeb } from '@common/style/device';

/** What a member sends to friends: they come as invited by him. */
export function invitationTo(group_id: number) {
  const { user_id } = globalStore.accountStore;
  return `group_detail?group_id=${group_id}&invite_uid=${user_id}&join_from=7&share_source=${user_id}`;
}

/** Whom a browser's user has to thank for the place in a group. The order tells the school. */
export function noteInvitation(group_id: number, inviter_uid: number, from?: number) {
  if (isWeb()) sessionStore.set(String(group_id), JSON.stringify({ inviter_uid, from }));
}

export function readInvitation(group_id: number): { inviter_uid?: number; join_from?: number } {
  try {
    const { inviter_uid, from } = JSON.parse(sessionStore.get(String(group_id)) || '{}');
    return { inviter_uid, ...(from !== undefined && { join_from: from }) };
  } catch {
    return {};
  }
}
