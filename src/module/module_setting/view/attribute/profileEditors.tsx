import { AttrTypeEnum as Kind } from '@common/enum/CommonEnums';
import { StyleSheet } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { PopupView } from '@common/view/form/PopupView';
import { ImageUploader } from '@common/view/upload/ImageUploader';
import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { type EditorProps, sharedEditors, textOf } from './sharedEditors';

/** A text has a page of its own. */
const TextRow = ({ attribute }: EditorProps) => (
  <SettingItem
    isShowSplitLine
    title={attribute.attr}
    rightText={textOf(attribute)}
    onPress={() =>
      globalRouter.push('setInfo', { type: attribute.type === Kind.ADDRESS ? 'address' : 'attr', id: attribute.id })
    }
  />
);

const PicturesRow = ({ attribute, onChange }: EditorProps) => (
  <SettingItem
    isShowSplitLine
    title={attribute.attr}
    rightText={textOf(attribute)}
    rightTextStyle={styles.pictures}
    onPress={() => void showBottomModal(<Pictures attribute={attribute} onChange={onChange} />)}
  />
);

function Pictures({ attribute, onChange }: EditorProps) {
  const [images, setImages] = useState(attribute.given.images);
  const confirm = () => {
    closeModal();
    onChange({ images });
  };
  return (
    <PopupView
      content={
        <View style={styles.uploader}>
          <PictureUploader attribute={attribute} images={images} onChange={setImages} />
        </View>
      }
      confirmOnPress={confirm}
    />
  );
}

interface PictureUploaderProps extends Pick<EditorProps, 'attribute'> {
  images: string[];
  onChange(images: string[]): void;
}

export const MAX_PICTURES = { [Kind.SINGLE_IMAGE as number]: 1, [Kind.MULTI_IMAGE as number]: 9 };

export function PictureUploader({ attribute, images, onChange }: PictureUploaderProps) {
  const take = (files: { path: string }[]) => onChange(files.map(({ path }) => path));
  // The uploader begins anew with every other list that it is given.
  const [first] = useState(() => images.map((path, index) => ({ path, name: `img${index}` })));
  return (
    <ImageUploader
      multiple={attribute.type === Kind.MULTI_IMAGE}
      maxCount={MAX_PICTURES[attribute.type]}
      uploaderImages={first}
      onUploadComplete={take}
      onDelete={take}
    />
  );
}

export const profileEditors: Record<Kind, ComponentType<EditorProps>> = {
  ...sharedEditors,
  [Kind.SINGLE_TEXT]: TextRow,
  [Kind.MULTI_TEXT]: TextRow,
  [Kind.ID_CARD]: TextRow,
  [Kind.ADDRESS]: TextRow,
  [Kind.SINGLE_IMAGE]: PicturesRow,
  [Kind.MULTI_IMAGE]: PicturesRow,
};

const styles = StyleSheet.create({
  pictures: { fontSize: 14, color: globalColors.mainColor },
  uploader: { padding: 15 },
});
