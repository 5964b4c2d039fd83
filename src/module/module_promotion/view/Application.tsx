/*
 * Draws the pages of someone who is not yet admitted. With the status APPLY it shows the school's
 * plan, and with others the state of the application. The button stands below the scrolling part,
 * so it stays in view however long the plan is. Nothing is kept here: status, texts and the busy
 * mark come from the page.
 */
import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { Picture, RichText, StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { ScrollView, View } from 'react-native';

interface ApplicationStateProps {
  status: Status;
  /** Why it was rejected. */
  reason: string;
  /**
   * Left out, the reason is shown in full.
   */
  reasonLines?: number;
}

/**
 * What belongs to the state is passed on as a whole, so a new prop there needs no change in
 * Application.
 */
interface ApplicationProps extends ApplicationStateProps {
  /** What the school says of the programme, as HTML. */
  plan: string;
  /** Without it there is no button. */
  onSubmit?(): void;
  /**
   * The centre sets it while its request is under way; the recruit page, which only navigates,
   * leaves it out.
   */
  isBusy?: boolean;
}

/** The invitation to become a promoter, or what became of the application. */
export const Application = ({ plan, onSubmit, isBusy, ...application }: ApplicationProps) => (
  <View style={styles.application}>
    <ScrollView style={globalStyles.flex} contentContainerStyle={styles.content}>
      {application.status === Status.APPLY ? (
        <RichText nodes={plan} htmlBackgroundColor="white" />
      ) : (
        <ApplicationState {...application} />
      )}
    </ScrollView>
    {onSubmit && <FooterButton title="申请成为推广员" isBusy={isBusy} onSubmit={onSubmit} />}
  </View>
);

/** An application that waits, or was rejected. */
const ApplicationState = ({ status, reason, reasonLines }: ApplicationStateProps) => {
  // Anything but WAIT gets the picture and sentence of a rejection, while the box with the reason
  // needs exactly REJECT.
  const isWaiting = status === Status.WAIT;
  return (
    <View style={[styles.state, isWaiting && styles.middle]}>
      <Picture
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
 * `content` and `state` use flexGrow: they fill a tall screen, so that `middle` can centre, yet a
 * long reason can outgrow the screen and scroll. `middle` follows `state` in the style array, and
 * so its paddingTop of 0 replaces the 45.
 */
const styles = StyleSheet.create({
  application: { flex: 1, backgroundColor: 'white' },
  content: { flexGrow: 1, padding: 15 },
  state: { flexGrow: 1, paddingTop: 45, alignItems: 'center' },
  middle: { paddingTop: 0, justifyContent: 'center' },
  picture: { width: 130, height: 130 },
  text: { marginTop: 20, fontSize: 15, color: globalColors.contentColor },
  reason: { alignSelf: 'stretch', marginTop: 40, rowGap: 10 },
  box: { padding: 12, borderRadius: 6, backgroundColor: globalColors.backgroundColor },
  reasonText: { fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
});
