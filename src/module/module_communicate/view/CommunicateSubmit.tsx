import type { Spending } from '@common/helper/Spending';
import { showFailure } from '@common/helper/showFailure';
import { BottomSheet, StyleSheet, TextArea } from '@common/ui';
import { watchPicture } from '@common/view/picture/watchPicture';
import { ImageUploader } from '@common/view/upload/ImageUploader';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { MessageFile, Question } from '../bean/communicateRecords';

const HINT = '请输入要与老师沟通的问题，比如希望老师上课讲的问题，最多500字';

interface CommunicateSubmitProps {
  /** What was sent before, and has not arrived. */
  draft?: string;
  sending: Spending;
  onSubmit(question: Question): Promise<void>;
}

/** The sheet on which a student writes to the teacher. */
export const CommunicateSubmit = observer(({ draft = '', sending, onSubmit }: CommunicateSubmitProps) => {
  const [content, setContent] = useState(draft);
  const [images, setImages] = useState<MessageFile[]>([]);
  const [isUploading, setUploading] = useState(false);
  const submit = () => void sending.run(() => onSubmit({ content, images })).catch(showFailure);
  return (
    <BottomSheet
      title="发起沟通"
      onClose={() => closeModal()}
      button={{ text: sending.notice ?? '发布', isBusy: isUploading || sending.isRunning, onPress: submit }}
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
          value={content}
          style={styles.input}
          onChangeText={setContent}
        />
        <ImageUploader
          multiple
          onWatch={watchPicture}
          onUploading={() => setUploading(true)}
          onUploadComplete={(files) => {
            setUploading(false);
            setImages(files);
          }}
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
