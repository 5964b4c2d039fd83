import { dropDraft } from '@common/helper/keep/drafts';
import { SendOnce } from '@common/helper/send/SendOnce';
import { StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { Upload } from '@common/view/upload/Upload';
import { type ReactElement, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { CommunicateBelongEnum, type LessonInfo, type Question } from '../bean/communicateRecords';
import { CommunicateHeader } from './CommunicateHeader';
import { CommunicateSubmit } from './CommunicateSubmit';

interface CommunicateRecordProps<Reply> {
  /** Names the lesson that they write about. */
  subject: string;
  onFetch(): Promise<Reply>;
  messagesOf(reply: Reply): { id: number; belong: CommunicateBelongEnum }[];
  /** Sends what the student has written; with false it stays on its sheet. */
  onSubmit(question: Question, sending: SendOnce): Promise<boolean>;
  /** The messages of a reply, which load again after one of them was deleted. */
  children(reply: Reply, reload: () => void): ReactElement[];
}

/** The page of what student and teacher write to each other about a lesson. */
export function CommunicateRecord<Reply extends { base_info?: Partial<LessonInfo> }>({
  subject,
  onFetch,
  messagesOf,
  onSubmit,
  children,
}: CommunicateRecordProps<Reply>) {
  const container = useRef<LoadDataContainerRef>(null);
  const [reply, setReply] = useState<Reply>();
  const reload = () => container.current?.loadData(false);
  /** It may have been closed and opened again since the message was sent. */
  const closeSheet = useRef(() => {});
  const [sending] = useState(
    () =>
      new SendOnce({
        key: subject,
        async readRecords() {
          const own = messagesOf(await onFetch()).filter(({ belong }) => belong === CommunicateBelongEnum.ME);
          return own.map(({ id }) => id);
        },
        reload() {
          closeSheet.current();
          reload();
        },
      }),
  );
  const [upload] = useState(() => new Upload());
  const write = () => {
    const submit = async (question: Question) => {
      if (!(await onSubmit(question, sending))) return;
      dropDraft(subject, question);
      closeSheet.current();
      showToast('发布成功');
      // The school lists a message only a moment after it has taken it.
      setTimeout(reload, 300);
    };
    const sheet = <CommunicateSubmit subject={subject} upload={upload} sending={sending} onSubmit={submit} />;
    closeSheet.current = showBottomModal(sheet, { isListenerKeybord: true });
  };
  const messages = reply ? children(reply, reload) : [];
  return wrapWithSafe(
    <>
      <HeaderView title={'communicateRecord'.itn()} />
      <LoadDataContainerView ref={container} onFetch={onFetch} onLoadSuccess={(loaded) => setReply(loaded)}>
        <CommunicateHeader bean={reply} onWrite={write} />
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
