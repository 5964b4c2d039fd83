import { StyleSheet } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import type { ComponentProps } from 'react';

interface ValueRowProps extends Pick<ComponentProps<typeof SettingItem>, 'title' | 'isShowRightArrow' | 'onPress'> {
  value?: string;
  /** Stands in its place while there is none. */
  hint?: string;
}

/** A row with something that is known of the user, or asked. */
export const ValueRow = ({ value, hint = '请选择', ...row }: ValueRowProps) => (
  <SettingItem isShowSplitLine {...row} rightText={value || hint} rightTextStyle={value ? styles.value : styles.hint} />
);

const styles = StyleSheet.create({
  value: { fontSize: 14, color: globalColors.titleColor },
  hint: { fontSize: 14, color: '#b3b3b3' },
});
