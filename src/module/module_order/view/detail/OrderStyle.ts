import { StyleSheet } from '@common/ui';

/** What the cards of an order's page have in common. */
export const OrderStyle = StyleSheet.create({
  card: { padding: 15, rowGap: 10, borderRadius: 8, backgroundColor: 'white' },
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  note: { fontSize: 12, color: globalColors.supportColor },
});
