import { StyleSheet, type TextStyle } from 'react-native';
import { globalColors } from './colors';

export const globalDimes = { margin: 15, radius: 5, padding: 15 };

const row = { flexDirection: 'row', alignItems: 'center' } as const;

/** Shared by all pages. Their sizes are the same on every screen. */
export const globalStyles = StyleSheet.create({
  flex: { flex: 1 },
  center: { alignItems: 'center', justifyContent: 'center' },
  rowItemCenter: row,
  rowCenter: { ...row, justifyContent: 'center' },
  rowItemBetweenCenter: { ...row, justifyContent: 'space-between' },
  /** Lets a browser break a long number or address that fits no line, as phones do. */
  wordBreak: { wordBreak: 'break-word' } as TextStyle,
  commonBtn: { borderRadius: 24, borderWidth: 0 },
  leftRightMargin: { marginHorizontal: globalDimes.margin },
  leftRightPadding: { paddingHorizontal: globalDimes.margin },
  supportText: { fontSize: 12, color: globalColors.supportColor },
  color3: { color: globalColors.titleColor },
  color9: { color: globalColors.supportColor },
  titleText: { fontSize: 15, color: globalColors.titleColor },
  normalText: { fontSize: 14, color: globalColors.contentColor },
  contentStyle: { fontSize: 13, color: globalColors.contentColor },
  titleStyle: { fontSize: 15, color: globalColors.titleColor },
});
