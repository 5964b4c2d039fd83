import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LeaveStatusEnum } from '../../bean/StudyDetailBean';
import { getLeaveBtnText, getLeaveText, showLeaveBtn, showLeaveView } from '../../store/classLeave';

interface ClassLeaveProps {
  leave_status?: LeaveStatusEnum;
  /** Whether leave may be asked: 1 yes, 2 no, 0 where nobody asks for leave. */
  leave_allow?: number;
  onLeave(): void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** How leave from a lesson stands, and the way to ask for it. */
export function ClassLeave({ leave_status = LeaveStatusEnum.NORMAL, leave_allow = 0, ...props }: ClassLeaveProps) {
  if (!showLeaveView(leave_status, leave_allow)) return null;
  return (
    <View style={[styles.line, props.containerStyle]}>
      <Text style={styles.text}>{getLeaveText(leave_status)}</Text>
      {showLeaveBtn(leave_status) && (
        <Touchable style={globalStyles.rowItemCenter} onPress={props.onLeave}>
          <Text style={styles.button}>{getLeaveBtnText(leave_status)}</Text>
          <Picture source={globalImages.module_study_certification_arrow_icon} style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 10, marginLeft: 13, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  text: { fontSize: 12, color: '#B28850' },
  button: { fontSize: 12, color: globalColors.contentColor },
  arrow: { width: 6, height: 10, marginLeft: 5 },
});
