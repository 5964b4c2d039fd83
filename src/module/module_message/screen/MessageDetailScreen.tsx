/*
 * Lists the messages of the kind in the `classify` param, fetched page by page and drawn by
 * `MessageDetailItem`.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { MessageApi } from '../api/MessageApi';
import { MessageDetailItem } from '../view/MessageDetailItem';

/** The messages of one kind. */
export function MessageDetailScreen(screen: ScreenProps<'messageDetail'>) {
  // The default keeps `classify` a string when the param is missing, as `getDetail` requires.
  const { classify = '' } = globalRouter.getParams(screen);
  return wrapWithSafe(
    <>
      <HeaderView title={'messageNotice'.itn()} />
      <RefreshListView
        onFetch={(page) => MessageApi.getDetail(page, classify)}
        renderItem={({ item }) => <MessageDetailItem data={item} />}
      />
    </>,
  );
}
