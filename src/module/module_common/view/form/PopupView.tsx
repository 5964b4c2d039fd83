import { SafeAreaBottomView } from '@common/navigation/WrapWithSafe';
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface PopupViewProps {
  content: ReactNode;
  confirmOnPress(): void;
}

/** What a modal that slides up holds: a bar to cancel or confirm, and the content below it. */
export const PopupView = ({ content, confirmOnPress }: PopupViewProps) => (
  <View style={styles.sheet}>
    <View style={styles.bar}>
      <Touchable onPress={() => closeModal()}>
        <Text style={styles.text}>取消</Text>
      </Touchable>
      <Touchable onPress={confirmOnPress}>
        <Text style={styles.text}>确认</Text>
      </Touchable>
    </View>
    {content}
    <SafeAreaBottomView isBottomSafe />
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    minHeight: 264,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: globalColors.dividerColor,
  },
  text: { lineHeight: 44, paddingHorizontal: 5, fontSize: 14, color: globalColors.mainColor },
});
