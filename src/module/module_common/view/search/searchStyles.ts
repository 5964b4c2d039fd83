import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/ui';

/** The bar that leads to a search page and the one on that page look alike. */
export const searchStyles = StyleSheet.create({
  bar: { height: 44, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  field: {
    flex: 1,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: globalColors.backgroundColor,
  },
  icon: { width: 14, height: 14, marginRight: 8 },
});
