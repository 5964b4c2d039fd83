/*
 * Declares the four group pages: the parameters each takes, merged into the shared `RouteParams`,
 * and the screen, path and title behind each name.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    group: {};
    /** `invite_uid`: whose link led here; `join_from`: by what way. */
    groupDetail: { group_id: number; invite_uid?: number; join_from?: number };
    /** The members of the group `id`. */
    groupUser: { id?: number };
    groupIntroduce: {};
  }
}

/**
 * The import sits in a function, so loading this table does not load the screens.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * The path and parameters of `groupDetail` must keep fitting the links that `invitationTo` writes:
 * members have sent them to friends.
 */
export const GroupRoutes = publicPages({
  group: { screen: screen('GroupScreen'), path: 'group', title: 'group'.itn() },
  groupDetail: {
    screen: screen('GroupDetailScreen'),
    path: 'group_detail',
    title: 'groupDetail'.itn(),
    params: { group_id: number, invite_uid: number, join_from: number },
  },
  groupUser: {
    screen: screen('GroupJoinPersonScreen'),
    path: 'group_users',
    title: 'groupUser'.itn(),
    params: { id: number },
  },
  groupIntroduce: {
    screen: screen('GroupTheWayIntroduceScreen'),
    path: 'group_introduce',
    title: 'groupIntroduce'.itn(),
  },
});
