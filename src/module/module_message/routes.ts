/*
 * Declares the two message pages: the types of their params and, in the table, their screens,
 * paths and titles.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    messageList: {};
    /** `classify`: a `MessageClassifyEnum`. */
    messageDetail: { classify: string };
  }
}

/**
 * The dynamic import keeps the screens out of this table's static dependencies.
 */
const screen = lazyScreens(() => import('./screens'));

export const MessageRoutes: RouteTable = {
  messageList: { screen: screen('MessageListScreen'), path: 'message_list', title: 'messageCenter'.itn() },
  messageDetail: {
    screen: screen('MessageDetailScreen'),
    path: 'message_detail',
    title: 'messageNotice'.itn(),
    params: { classify: text },
  },
};
