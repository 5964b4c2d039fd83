import { usePageStore } from '@common/helper/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { LoadState } from '@common/view/state/LoadState';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import type { Question } from '../bean/communicateRecords';
import { CommunicateStore } from '../store/CommunicateStore';
import { CommunicateCell } from '../view/CommunicateCell';
import { CommunicateHeader } from '../view/CommunicateHeader';

/** What student and teacher write to each other about a one-to-one lesson. */
export const CommunicateScreen = observer((screen: ScreenProps<'communicate'>) => {
  const store = usePageStore(() => new CommunicateStore(screen));
  const container = useRef<LoadDataContainerRef>(null);
  const reload = () => container.current?.loadData(false);

  const submit = async (question: Question) => {
    if (!question.content) {
      showToast('请填写沟通内容');
      return false;
    }
    await store.submit(question);
    showToast('发布成功');
    // The school lists a message only a moment after it has taken it.
    setTimeout(reload, 300);
    return true;
  };

  return wrapWithSafe(
    <>
      <HeaderView title={'communicateRecord'.itn()} />
      <LoadDataContainerView
        ref={container}
        onFetch={() => store.requestInfo()}
        onLoadSuccess={(reply) => store.setBean(reply)}
        // What is shown stays when it cannot be loaded again.
        onLoadFail={(_, setLoadState) => store.bean && setLoadState(LoadState.Finish)}
      >
        <CommunicateHeader bean={store.bean} onSubmit={submit} />
        {store.records.length ? (
          <ScrollView style={globalStyles.flex} contentContainerStyle={styles.list}>
            {store.records.map((record) => (
              <CommunicateCell key={record.info.id} data={record} onRefresh={reload} />
            ))}
          </ScrollView>
        ) : (
          <EmptyStateView />
        )}
      </LoadDataContainerView>
    </>,
  );
});

const styles = StyleSheet.create({ list: { padding: 15, rowGap: 18 } });
