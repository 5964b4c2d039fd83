import { BottomSheet, StyleSheet, TextInput } from '@common/ui';
import { watchPicture } from '@common/view/picture/watchPicture';
import { ImageUploader } from '@common/view/upload/ImageUploader';
import { useState } from 'react';
import { View } from 'react-native';
import type { MessageFile, Question } from '../bean/communicateRecords';

const HINT = '请输入要与老师沟通的问题，比如希望老师上课讲的问题，最多500字';

/** The sheet on which a student writes to the teacher. */
export function CommunicateSubmit({ onSubmit }: { onSubmit(question: Question): void }) {
  const [content, setContent] = useState('');
  const [images, setImages] = useState<MessageFile[]>([]);
  const [isUploading, setUploading] = useState(false);
  return (
    <BottomSheet
      title="发起沟通"
      onClose={() => closeModal()}
      button={{ text: '发布', disabled: isUploading, onPress: () => onSubmit({ content, images }) }}
    >
      <View style={styles.body}>
        <TextInput
          multiline
          maxLength={500}
          submitBehavior="blurAndSubmit"
          returnKeyType="done"
          accessibilityLabel="沟通内容"
          placeholder={HINT}
          placeholderTextColor="#999"
          value={content}
          onChangeText={setContent}
          style={styles.input}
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
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { padding: 15, borderTopWidth: 0.5, borderColor: globalColors.splitLine },
  input: {
    height: 150,
    marginBottom: 15,
    fontSize: 15,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: globalColors.titleColor,
  },
});
