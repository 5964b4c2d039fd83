/*
 * Collects a text and pictures into one question and hands it to `onSubmit`. The question lives in
 * a draft under `subject`, while `upload` and `sending` belong to the page, so closing the sheet
 * discards neither of them. A press on the button first looks for an obstacle in the upload and
 * only then starts the sending; as an observer, the sheet follows both for its button and its
 * field.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { useDraft } from '@common/helper/keep/drafts';
import type { SendOnce } from '@common/helper/send/SendOnce';
import { BottomSheet, StyleSheet, TextArea } from '@common/ui';
import { watchPicture } from '@common/view/picture/watchPicture';
import { ImageUploader } from '@common/view/upload/ImageUploader';
import type { Upload } from '@common/view/upload/Upload';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import type { MessageFile, Question } from '../bean/communicateRecords';

/**
 * The 500 named here is also the `maxLength` of the field; change both together.
 */
const HINT = '请输入要与老师沟通的问题，比如希望老师上课讲的问题，最多500字';

interface CommunicateSubmitProps {
  /** Names what is written about. */
  subject: string;
  /** Pictures on their way, which go on when the sheet is closed. */
  upload: Upload;
  sending: SendOnce;
  /**
   * Also resolves when the question was not taken; the page then leaves draft and sheet as they
   * are.
   */
  onSubmit(question: Question): Promise<void>;
}

/** The sheet on which a student writes to the teacher. */
export const CommunicateSubmit = observer(({ subject, upload, sending, onSubmit }: CommunicateSubmitProps) => {
  // The page drops the draft under this same `subject` once the question is sent, so both must use
  // one key.
  const [question, setQuestion] = useDraft<Question>(subject, { content: '', images: [] });
  // Takes the whole new list, after an upload as well as after a deletion; the spread keeps the
  // text.
  const setImages = (images: MessageFile[]) => setQuestion({ ...question, images });
  const submit = () => {
    if (upload.obstacle) return showToast(upload.obstacle);
    // Nobody awaits `submit`, so a failure has to be caught here or it would be an unhandled
    // rejection.
    sending.run(() => onSubmit(question)).catch(showFailure);
  };
  return (
    <BottomSheet
      title="发起沟通"
      onClose={() => closeModal()}
      button={{
        text: sending.notice ?? '发布',
        isBusy: upload.sending.isRunning || sending.isRunning,
        onPress: submit,
      }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.sheet} contentContainerStyle={styles.body}>
        <TextArea
          label="沟通内容"
          maxLength={500}
          submitBehavior="blurAndSubmit"
          returnKeyType="done"
          placeholder={HINT}
          placeholderTextColor="#999"
          editable={!sending.isRunning}
          value={question.content}
          style={styles.input}
          onChangeText={(content) => setQuestion({ ...question, content })}
        />
        <ImageUploader
          multiple
          onWatch={watchPicture}
          upload={upload}
          uploaderImages={question.images}
          onUploadComplete={setImages}
          onDelete={setImages}
        />
      </ScrollView>
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  /** Many pictures leave room for the button. */
  sheet: { flexGrow: 0, flexShrink: 1 },
  body: { padding: 15 },
  input: { height: 150 },
});
