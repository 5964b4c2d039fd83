import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { Rate } from '@common/view/comment/Rate';
import { PopupView } from '@common/view/form/PopupView';
import { HeaderView } from '@common/view/header/HeaderView';
import { ImageAlertPicker } from '@common/view/upload/ImageAlertPicker';
import { ImageUploader } from '@common/view/upload/ImageUploader';
import { VideoUploader } from '@common/view/upload/VideoUploader';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { TextButton } from '../view/TextButton';

/** A form with everything that users attach; while something is on its way it cannot be sent. */
export function UploadDemoScreen() {
  const [avatar, setAvatar] = useState('');
  const [grade, setGrade] = useState(5);
  const [isUploading, setUploading] = useState(false);
  const uploading = { onUploading: () => setUploading(true), onUploadComplete: () => setUploading(false) };
  const changeAvatar = () => showBottomModal(<ImageAlertPicker uploaderSuccess={([{ path }]) => setAvatar(path)} />);
  const openSheet = () =>
    showBottomModal(<PopupView content={<ImageUploader maxCount={2} />} confirmOnPress={() => closeModal()} />);
  return wrapWithBottomSafe(
    <>
      <HeaderView title="上传" />
      <ScrollView contentContainerStyle={styles.form}>
        <Touchable accessibilityLabel="更换头像" onPress={changeAvatar}>
          <ImageExt source={{ uri: avatar }} size={60} style={styles.avatar} />
        </Touchable>
        <Rate rate={grade} starStyle={styles.star} onGetRate={setGrade} />
        <Text>{grade}星</Text>
        <ImageUploader multiple {...uploading} />
        <VideoUploader maxCount={1} {...uploading} />
        <TextButton text="在弹窗中选择图片" onPress={openSheet} />
      </ScrollView>
      <FooterButton title="提交" btnProps={{ disabled: isUploading }} onSubmit={() => showToast('提交成功')} />
    </>,
  );
}

const styles = StyleSheet.create({
  form: { gap: 15, padding: 15 },
  avatar: { borderRadius: 30 },
  star: { width: 24, height: 24, marginRight: 8 },
});
