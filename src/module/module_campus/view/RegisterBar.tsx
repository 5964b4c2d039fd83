/*
 * Names the school chosen for registering, or asks for one, and confirms with a button that
 * continues the login. It reads the choice from campusStore, so pressing a row in the list changes
 * the bar.
 */
import { Button, StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { registerWithSchool } from '../store/chooseSchool';

/** Says what the choice means, and confirms it. */
export const RegisterBar = observer(() => {
  // 西湖区 and 文三路校区 are shown as [西湖区]文三路校区; until a school is set, the button is disabled and pale.
  const { value, school } = globalStore.campusStore.registerCurrentSchool;
  return (
    <>
      <View style={styles.strip}>
        {school ? (
          <Text style={styles.text}>
            您当前选择成为
            <Text style={styles.school}>{` [${value}]${school} `}</Text>
            的学员，确定后不可更改
          </Text>
        ) : (
          <Text style={styles.hint}>请选择校区</Text>
        )}
      </View>
      <Button
        type="primary"
        disabled={!school}
        style={[styles.button, !school && styles.disabled]}
        onPress={registerWithSchool}
      >
        {'confirm'.itn()}
      </Button>
    </>
  );
});

const styles = StyleSheet.create({
  strip: { height: 32, paddingHorizontal: 15, justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 10, color: globalColors.titleColor },
  school: { fontWeight: 'bold', color: globalColors.mainColor },
  hint: { fontSize: 10, color: globalColors.supportColor },
  button: { height: 44, marginHorizontal: 14, marginBottom: 12, borderRadius: 5 },
  disabled: { opacity: 0.3 },
});
