/*
 * Gives each kind of attribute a row for the profile, where a call of `onChange` means saving.
 * Texts and addresses are not changed here: their row opens the page `setInfo` with the
 * attribute's id. Pictures are gathered in a popup and reported once on confirming, and a time
 * range is completed before it is reported.
 */
import { AttrTypeEnum as Kind } from '@common/enum/CommonEnums';
import { StyleSheet } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { PopupView } from '@common/view/form/PopupView';
import { watchPicture } from '@common/view/picture/watchPicture';
import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { PictureUploader } from './PictureUploader';
import { AnswerRow, answerOf, type EditorProps, sharedEditors, TimeRows } from './sharedEditors';

/** A text has a page of its own. */
const TextRow = ({ attribute }: EditorProps) => (
  <AnswerRow
    attribute={attribute}
    onPress={() =>
      globalRouter.push('setInfo', { type: attribute.type === Kind.ADDRESS ? 'address' : 'attr', id: attribute.id })
    }
  />
);

/** Every choice is saved at once, and no time has one end alone. */
function TimeEditor({ attribute, onChange }: EditorProps) {
  // Lays the change over the stored answer and fills an end that is still 0 from the other. With
  // both at 0, choosing a start of 86400 saves 86400 twice; once that answer has come back, an end
  // of 172800 replaces the end alone.
  const save: EditorProps['onChange'] = (change) => {
    const { start_time, end_time } = { ...attribute.given, ...change };
    onChange({ start_time: start_time || end_time, end_time: end_time || start_time });
  };
  return <TimeRows attribute={attribute} onChange={save} />;
}

function PicturesRow({ attribute, onChange }: EditorProps) {
  // Without pictures the row says 上传, and with some it says 查看; the hint is then empty.
  const { value, hint } = answerOf(attribute);
  return (
    <SettingItem
      isShowSplitLine
      title={attribute.attr}
      rightText={value || hint}
      rightTextStyle={styles.pictures}
      onPress={() => void showBottomModal(<Pictures attribute={attribute} onChange={onChange} />)}
    />
  );
}

function Pictures({ attribute, onChange }: EditorProps) {
  const { upload } = attribute.given;
  // A draft, begun with the pictures of the answer. Additions and deletions stay in it until
  // `confirm` reports them, so closing the popup in another way calls no `onChange`.
  const [images, setImages] = useState(attribute.given.images);
  const confirm = () => {
    // An obstacle is shown as a toast while the popup stays open with its draft; the pictures are
    // reported only by a press that finds none.
    if (upload.obstacle) return showToast(upload.obstacle);
    closeModal();
    onChange({ images });
  };
  return (
    <PopupView
      content={
        <View style={styles.uploader}>
          <PictureUploader
            kind={attribute.type}
            images={images}
            upload={upload}
            onWatch={watchPicture}
            onChange={setImages}
          />
        </View>
      }
      confirmOnPress={confirm}
    />
  );
}

/** For the profile, where each answer is saved by itself. */
export const profileEditors: Record<Kind, ComponentType<EditorProps>> = {
  ...sharedEditors,
  [Kind.SINGLE_TEXT]: TextRow,
  [Kind.MULTI_TEXT]: TextRow,
  [Kind.ID_CARD]: TextRow,
  [Kind.ADDRESS]: TextRow,
  [Kind.TIME_RANGE]: TimeEditor,
  [Kind.SINGLE_IMAGE]: PicturesRow,
  [Kind.MULTI_IMAGE]: PicturesRow,
};

const styles = StyleSheet.create({
  pictures: { fontSize: 14, color: globalColors.mainColor },
  uploader: { padding: 15 },
});
