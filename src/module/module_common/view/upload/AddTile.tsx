/*
 * Draws one tile from the state of an `Upload`: an invitation to add files, a spinner with a
 * percentage, or the reason why files failed. Being an observer, it follows the upload's files and
 * progress by itself. A press starts another try if one can help, else asks the caller for files,
 * and the cross gives up what waits.
 */
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { LoadingView } from '@common/view/state/LoadingView';
import { observer } from 'mobx-react-lite';
import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { CloseButton } from './CloseButton';
import type { Upload } from './Upload';

interface AddTileProps {
  upload: Upload;
  /** What a press adds, for screen readers. */
  label: string;
  image: ImageSourcePropType;
  text: string;
  closeSize: number;
  style: StyleProp<ViewStyle>;
  /** Shows only what is on its way. */
  isLocked?: boolean;
  /**
   * Also called when all that wait are too large, to pick others in their place.
   */
  onPress(): void;
}

/** Adds files, shows how far they are, and says what helps those that fail. */
export const AddTile = observer(({ upload, label, image, text, closeSize, style, isLocked, onPress }: AddTileProps) => {
  // Files leave the list as they arrive, so those still in it are under way or have failed.
  const isWaiting = upload.files.length > 0;
  const { isRunning } = upload.sending;
  const failure = upload.canRetry ? '上传失败\n点击重试' : '文件太大\n点击更换';
  // A locked tile stays while files are under way or can be tried again, and goes once nothing but
  // too large ones is left.
  if (isLocked && !upload.canRetry) return null;
  return (
    <View style={[style, styles.frame]}>
      <Touchable
        accessibilityLabel={isWaiting ? undefined : `${label} ${text}`.trim()}
        activeOpacity={isRunning ? 1 : undefined}
        isBusy={isRunning}
        style={styles.button}
        onPress={() => (upload.canRetry ? upload.start() : onPress())}
      >
        {isRunning ? (
          <>
            <LoadingView style={styles.loading} />
            <Text style={styles.text}>{Math.round(upload.progress * 100)}%</Text>
          </>
        ) : (
          <>
            {!isWaiting && <Picture source={image} style={styles.image} />}
            <Text style={[styles.text, isWaiting && styles.failed]}>{isWaiting ? failure : text}</Text>
          </>
        )}
      </Touchable>
      {isWaiting && <CloseButton label="取消上传" size={closeSize} onPress={() => upload.giveUp()} />}
    </View>
  );
});

/**
 * `failed` drops the gap of 6, as no picture stands above that text.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderStyle: 'dashed', borderColor: globalColors.splitLineDark },
  button: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  image: { width: 28, height: 28 },
  text: { marginTop: 6, fontSize: 12, lineHeight: 18, color: globalColors.supportColor, textAlign: 'center' },
  failed: { marginTop: 0, color: globalColors.mainColor },
  loading: { paddingTop: 10 },
});
