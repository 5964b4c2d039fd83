/*
 * Draws a floating button that opens a sheet with five ways to begin a post. Text goes straight to
 * the writing page; the other four first get files from a picker or camera, upload them, and only
 * then go there. All the ways end in write, which closes the sheet and passes the type, the group
 * and the uploaded paths to the page.
 */
import { CommonApi } from '@common/api/CommonApi';
import type { PickedFile, UploadedFile } from '@common/bean/commonBeans';
import type { RequestOptions } from '@common/network/HttpRequest';
import { BottomSheet, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { noPicture } from '@common/view/upload/ImageAlertPicker';
import { MediaPickerHelper } from '@common/view/upload/MediaPickerHelper';
import { showUpload } from '@common/view/upload/UploadSheet';
import { View } from 'react-native';
import { CommunityPostType, type GroupType } from '../enum/communityEnums';

interface PostTypeProps {
  groupId: number;
  groupType: GroupType;
}

const { IMAGE, VIDEO } = CommunityPostType;

/**
 * Takes the first picked file only and wraps the one result in an array, since write expects a
 * list of uploaded files.
 */
const sendVideo = async ([video]: PickedFile[], options: RequestOptions) => [
  await CommonApi.uploadFile(video, options),
];

/** Floats over a group's posts: writes another one. */
export function PostType({ groupId, groupType }: PostTypeProps) {
  const choose = () => {
    // Calls close, which is assigned further down. That works because write runs from a press or a
    // finished upload, after showBottomModal has returned. Files default to none: a text post is
    // an IMAGE post with an empty list.
    const write = (type: CommunityPostType, files: UploadedFile[] = []) => {
      close();
      globalRouter.push('communityPost', { type, groupType, groupId, files: files.map(({ path }) => path) });
    };
    const sendPicture = (files: PickedFile[]) =>
      showUpload(files, CommonApi.uploadImages, (sent) => write(IMAGE, sent));
    // Same path as for pictures, but with the single-file sender and the VIDEO type.
    const sendFilm = (files: PickedFile[]) => showUpload(files, sendVideo, (sent) => write(VIDEO, sent));
    // Taken off the helper, these are called without it as their this, so they must not depend on
    // it.
    const { showOpenImagePicker, showOpenImageCamera, showOpenVideoPicker, showOpenVideoCamera } = MediaPickerHelper;
    // The sheet stays open while a picker is shown, as a choice itself does not close it. The
    // arrow around close in onClose is needed: the constant has no value yet while this argument
    // is being built.
    const close = showBottomModal(
      <Choices
        choices={[
          { text: '文字', image: globalImages.module_community_text, onPress: () => write(IMAGE) },
          {
            text: '选择图片',
            image: globalImages.module_community_img,
            onPress: () => showOpenImagePicker(false, sendPicture, noPicture),
          },
          {
            text: '拍照',
            image: globalImages.module_community_camera,
            onPress: () => showOpenImageCamera(sendPicture, noPicture),
          },
          {
            text: '选择视频',
            image: globalImages.module_community_video_select,
            onPress: () => showOpenVideoPicker(sendFilm, noPicture),
          },
          {
            text: '拍摄',
            image: globalImages.module_community_video,
            onPress: () => showOpenVideoCamera(sendFilm, noPicture),
          },
        ]}
        onClose={() => close()}
      />,
    );
  };
  return (
    <Touchable accessibilityLabel={'communityPost'.itn()} style={styles.post} onPress={choose}>
      <Picture source={globalImages.module_community_post} style={styles.postIcon} />
    </Touchable>
  );
}

interface ChoicesProps {
  /**
   * The text doubles as the React key, so it must differ between choices. The image is a number,
   * the form in which React Native refers to a bundled picture.
   */
  choices: { text: string; image: number; onPress(): void }[];
  onClose(): void;
}

const Choices = ({ choices, onClose }: ChoicesProps) => (
  <BottomSheet>
    <Text accessibilityRole="header" style={styles.title}>
      快来分享帖子吧~
    </Text>
    <View style={styles.choices}>
      {choices.map(({ text, image, onPress }) => (
        <Touchable key={text} style={styles.choice} onPress={onPress}>
          <Picture source={image} style={styles.icon} />
          <Text style={styles.text}>{text}</Text>
        </Touchable>
      ))}
    </View>
    <Touchable accessibilityLabel="关闭" hitSlop={12} style={styles.close} onPress={onClose}>
      <Picture source={globalImages.module_community_icon_community_close} style={styles.cross} />
    </Touchable>
  </BottomSheet>
);

/**
 * The button is placed against its parent, so it lies over the posts and takes no room from them.
 * The choices share the width equally through flex.
 */
const styles = StyleSheet.create({
  post: { position: 'absolute', right: 10, bottom: 75 },
  postIcon: { width: 56, height: 56 },
  title: { marginVertical: 24, fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: globalColors.titleColor },
  choices: { paddingHorizontal: 10, flexDirection: 'row' },
  choice: { flex: 1, alignItems: 'center' },
  icon: { width: 48, height: 48 },
  text: { marginTop: 10, fontSize: 13, color: globalColors.contentColor },
  close: { marginVertical: 26, alignSelf: 'center' },
  cross: { width: 22, height: 22 },
});
