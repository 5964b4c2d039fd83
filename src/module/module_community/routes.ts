/*
 * Ties each community page's name to its screen, path, title and parameters. The declaration lets
 * TypeScript check the parameters wherever a page is opened by name, and the table tells at run
 * time how to read them. A parameter therefore has to be changed in both places.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, ownRecord } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Merges into the interface that the app's other routes use. Types are gone at run time, which is
 * why the table repeats the parameters as readers such as `number`.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    community: {};
    communityGroup: {};
    communityGroupDetail: { id: number };
    communityPostDetail: { postId: number; groupId: number };
    /** Writes a post of pictures (1) or a video (2); `files`: those that the school has already. */
    communityPost: { type: number; groupType: number; groupId: number; files?: string[] };
    myCommunity: {};
    /** The posts of one class. */
    classesCommunity: { group_id: number };
  }
}

/**
 * The import stands in a function, so building this table does not load the screens. The names
 * below must be exports of `./screens`.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * Writing a post, the user's own page and the page of a class are not marked `isPublic`; the other
 * four are.
 */
export const CommunityRoutes: RouteTable = {
  community: {
    screen: screen('CommunityScreen'),
    path: 'community',
    title: 'community'.itn(),
    loginBackRefresh: true,
    isPublic: true,
  },
  communityGroup: {
    screen: screen('CommunityGroupScreen'),
    path: 'community_group',
    title: 'groupList'.itn(),
    loginBackRefresh: true,
    isPublic: true,
  },
  communityPostDetail: {
    screen: screen('CommunityPostDetailScreen'),
    path: 'community_post_detail',
    title: 'postDetail'.itn(),
    loginBackRefresh: true,
    params: { postId: number, groupId: number },
    isPublic: true,
  },
  communityPost: {
    screen: screen('CommunityPostScreen'),
    path: 'community_post',
    title: 'communityPost'.itn(),
    params: { type: number, groupType: number, groupId: number, files: ownRecord<string[]>() },
  },
  communityGroupDetail: {
    screen: screen('CommunityGroupDetailScreen'),
    path: 'community_group_detail',
    title: 'communityGroupDetail'.itn(),
    loginBackRefresh: true,
    params: { id: number },
    isPublic: true,
  },
  myCommunity: { screen: screen('MyCommunityScreen'), path: 'my_community', title: 'myCommunity'.itn() },
  classesCommunity: {
    screen: screen('ClassesCommunityScreen'),
    path: 'classes_community',
    title: 'classesCommunity'.itn(),
    params: { group_id: number },
  },
};
