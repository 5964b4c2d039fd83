import { StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { type ReactElement, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import type { LessonInfo, Question } from '../bean/communicateRecords';
import { CommunicateHeader } from './CommunicateHeader';

interface CommunicateRecordProps<Reply> {
  onFetch(): Promise<Reply>;
  /** Sends what the student has written; with false it stays on its sheet. */
  onSubmit(question: Question): Promise<boolean>;
  /** The messages of a reply, which load again after one of them was deleted. */
  children(reply: Reply, reload: () => void): ReactElement[];
}

/** The page of what student and teacher write to each other about a lesson. */
export function CommunicateRecord<Reply extends { base_info?: Partial<LessonInfo> }>({
  onFetch,
  onSubmit,
  children,
}: CommunicateRecordProps<Reply>) {
  const container = useRef<LoadDataContainerRef>(null);
  const [reply, setReply] = useState<Reply>();
  const reload = () => container.current?.loadData(false);
  const submit = async (question: Question) => {
    if (!(await onSubmit(question))) return false;
    showToast('发布成功');
    // The school lists a message only a moment after it has taken it.
    setTimeout(reload, 300);
    return true;
  };
  const messages = reply ? children(reply, reload) : [];
  return wrapWithSafe(
    <>
      <HeaderView title={'communicateRecord'.itn()} />
      <LoadDataContainerView
        keepsContent
        ref={container}
        onFetch={onFetch}
        onLoadSuccess={(loaded) => setReply(loaded)}
      >
        <CommunicateHeader bean={reply} onSubmit={submit} />
        {messages.length > 0 ? (
          <ScrollView style={globalStyles.flex} contentContainerStyle={styles.list}>
            {messages}
          </ScrollView>
        ) : (
          <EmptyStateView />
        )}
      </LoadDataContainerView>
    </>,
  );
}

const styles = StyleSheet.create({ list: { padding: 15, rowGap: 18 } });
