import { isWeb } from '@common/style/device';

/** Whom a browser's user has to thank for the place in a group. The order tells the school. */
export function noteInvitation(group_id: number, inviter_uid: number, from?: number) {
  try {
    if (isWeb()) sessionStorage.setItem(String(group_id), JSON.stringify({ inviter_uid, from }));
  } catch {
    // A browser may be told to keep nothing, or be full.
  }
}

export function readInvitation(group_id: number): { inviter_uid?: number; join_from?: number } {
  try {
    const noted = isWeb() && sessionStorage.getItem(String(group_id));
    const { inviter_uid, from } = JSON.parse(noted || '{}');
    return { inviter_uid, ...(from !== undefined && { join_from: from }) };
  } catch {
    return {};
  }
}
