/*
 * Shows one address of the list as a card, with a part that chooses it and a button that edits it.
 * Choosing is left to the caller through `onPress`, while editing opens the form by the address's
 * id.
 */
import { AddressItemBean, fullAddress } from '@common/bean/AddressItemBean';
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Button, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

interface AddressItemProps {
  /**
   * May lack fields, so it goes through `mapRecord` before anything is read from it.
   */
  data: Partial<AddressItemBean>;
  /** Chooses it. */
  onPress?(): void;
}

/**
 * Without `onPress` the touch area is switched off, and the card only shows the address. The edit
 * button stands beside that area and not inside it, so it works in both cases, and a press on it
 * does not choose the address.
 */
export function AddressItem({ data, onPress }: AddressItemProps) {
  const address = mapRecord(AddressItemBean, data);
  return (
    <View style={styles.card}>
      <Touchable clickEnable={Boolean(onPress)} style={styles.choice} onPress={onPress}>
        <Picture source={globalImages.module_common_ic_address} style={styles.icon} />
        <View style={globalStyles.flex}>
          <Text style={styles.name}>
            {address.user_name} <Text style={styles.mobile}>{address.mobile}</Text>
          </Text>
          <Text style={styles.place}>
            {address.is_default === YesOrNoEnum.YES && <Text style={styles.tag}>默认 </Text>}
            {fullAddress(address)}
          </Text>
        </View>
      </Touchable>
      <Button size="small" type="ghost" onPress={() => globalRouter.push('addressEdit', { id: address.id })}>
        编辑
      </Button>
    </View>
  );
}

/**
 * `choice` takes all the width that the edit button leaves, so a long place wraps instead of
 * pushing the button off the card.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: 'white',
  },
  choice: { flex: 1, marginRight: 12, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 10 },
  name: { fontSize: 15, fontWeight: '600', color: globalColors.titleColor },
  mobile: { fontSize: 13, fontWeight: '400', color: globalColors.contentColor },
  place: { marginTop: 6, fontSize: 13, lineHeight: 19, color: globalColors.contentColor },
  tag: { fontWeight: '600', color: globalColors.mainColor },
});
