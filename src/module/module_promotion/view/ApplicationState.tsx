/*
 * Shows how an application stands, from its props alone: a picture, a sentence and, after a
 * rejection, the reason in a box.
 */
import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { StyleSheet, Text } from '@common/ui';
import { Image, View } from 'react-native';

/**
 * `reason` is required even for an application that waits, though it is drawn for REJECT only.
 */
interface ApplicationStateProps {
  status: Status;
  /** Why it was rejected. */
  reason: string;
  /**
   * Passed to the Text as its line limit; without it the reason is not cut.
   */
  reasonLines?: number;
}

/** An application that waits, or was rejected. */
export const ApplicationState = ({ status, reason, reasonLines }: ApplicationStateProps) => {
  // Two looks only: a status other than WAIT is drawn as rejected.
  const isWaiting = status === Status.WAIT;
  return (
    <View style={[styles.page, isWaiting && styles.middle]}>
      <Image
        source={isWaiting ? globalImages.module_promotion_applyWait : globalImages.module_promotion_applyReject}
        style={styles.picture}
      />
      <Text style={styles.text}>{isWaiting ? '审核中，请耐心等待~' : '不好意思，您的申请被驳回了'}</Text>
      {status === Status.REJECT && (
        <View style={styles.reason}>
          <Text style={globalStyles.titleText}>驳回原因：</Text>
          <View style={styles.box}>
            <Text numberOfLines={reasonLines} style={styles.reasonText}>
              {reason}
            </Text>
          </View>
        </View>
      )}
    </View>
  );
};

/**
 * `middle` comes after `page` in the style array. Without its paddingTop of 0 the 60 would remain,
 * and the centred content would sit 30 too low.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 60, paddingHorizontal: 15, alignItems: 'center' },
  middle: { paddingTop: 0, justifyContent: 'center' },
  picture: { width: 130, height: 130 },
  text: { marginTop: 20, fontSize: 15, color: globalColors.contentColor },
  reason: { alignSelf: 'stretch', marginTop: 40, rowGap: 10 },
  box: { padding: 12, borderRadius: 6, backgroundColor: globalColors.backgroundColor },
  reasonText: { fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
});
