/*
 * Draws the state of an application from the store that is passed in and keeps nothing of its own.
 * Since it is a mobx observer, it draws again when a field that it read from the store changes.
 * The button calls store.apply(), and what comes of that shows up here through the same store.
 */
import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { DistributeRecruitStore } from '../store/DistributeRecruitStore';

/** An application that waits, or was rejected. */
export const ApplicationState = observer(({ store }: { store: DistributeRecruitStore }) => {
  // Take these out while rendering: that is how the observer learns what to follow.
  const { status, refuseReason, isOpenApply, applying } = store;
  // Whatever is not WAIT gets the picture and words of a rejection, but the two buttons need
  // REJECT itself.
  const isWaiting = status === Status.WAIT;
  return (
    <View style={styles.page}>
      <Picture
        source={isWaiting ? globalImages.module_distribute_status_check : globalImages.module_distribute_status_fail}
        style={styles.picture}
      />
      <Text style={styles.title}>{isWaiting ? '审核中' : '审核失败'}</Text>
      <Text style={styles.text}>
        {isWaiting ? '您的申请已提交正在审核中，请耐心等待～' : '您的申请被驳回，请重新提交~'}
      </Text>
      {status === Status.REJECT && (
        <View style={styles.buttons}>
          <Button type="ghost" style={globalStyles.flex} onPress={() => showAlert(refuseReason, 'rejectReason')}>
            查看驳回原因
          </Button>
          <Button
            type="primary"
            isBusy={applying.isRunning}
            style={globalStyles.flex}
            onPress={() => isOpenApply && store.apply()}
          >
            {applying.notice ?? '重新提交'}
          </Button>
        </View>
      )}
    </View>
  );
});

/**
 * The page centres its children, so the row of buttons has to stretch itself; otherwise it would
 * have no full width to share out.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 80, paddingHorizontal: 30, alignItems: 'center' },
  picture: { width: 130, height: 130 },
  title: { marginTop: 24, fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  text: { marginTop: 10, fontSize: 14, textAlign: 'center', color: globalColors.supportColor },
  buttons: { marginTop: 40, alignSelf: 'stretch', flexDirection: 'row', columnGap: 15 },
});
