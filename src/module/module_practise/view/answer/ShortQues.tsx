/*
 * Takes a written answer and its pictures, both kept in the question store. The text follows the
 * current question directly, while the picture part is keyed by the entry's sort and so starts
 * afresh for another question.
 */
import { StyleSheet, TextInput } from '@common/ui';
import { ImageUploader } from '@common/view/upload/ImageUploader';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useQuestionStore } from '../question/QuestionContext';

/** An answer in the student's own words, with pictures. */
export const ShortQues = observer(() => {
  const store = useQuestionStore();
  return (
    <>
      <TextInput
        multiline
        accessibilityLabel="答案"
        value={store.answer.content}
        editable={!store.isLocked}
        placeholder="请输入答案"
        placeholderTextColor={globalColors.supportColor}
        style={styles.input}
        onChangeText={(content) => store.setAnswer({ content })}
      />
      <Pictures key={store.entry.sort} />
    </>
  );
});

/** Belongs to one question: a picture that arrives after the student has moved on joins its own answer. */
const Pictures = observer(() => {
  const store = useQuestionStore();
  const { images } = store.answer;
  // The state holds a function, taken from the store once at mounting. Calling pictureTaker on
  // each render instead could tie a late upload to the question shown by then.
  const [setImages] = useState(() => store.pictureTaker());
  // Uploading and deleting both hand over a list of files, whose paths replace the stored
  // pictures.
  const take = (files: { path: string }[]) => setImages(files.map(({ path }) => path));
  return (
    <ImageUploader
      multiple
      isLocked={store.isLocked}
      upload={store.pictures.uploadFor(store.entry)}
      uploaderImages={images.map((path) => ({ path, name: '' }))}
      onUploadComplete={take}
      onDelete={take}
    />
  );
});

const styles = StyleSheet.create({
  input: {
    minHeight: 120,
    marginBottom: 15,
    padding: 12,
    borderRadius: 6,
    fontSize: 15,
    textAlignVertical: 'top',
    color: globalColors.titleColor,
    backgroundColor: 'white',
  },
});
