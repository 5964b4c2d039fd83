/*
 * Lists an order's parcels in one card, each with its number, carrier, receiver and contents. The
 * button that reveals the rest works one way: once pressed, it is gone and the list stays whole. A
 * parcel with a number also links to its tracking page if the configuration allows it.
 */
import { fullAddress } from '@common/bean/AddressItemBean';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import type { Parcel } from '../../bean/OrderDetailBean';
import { FormItem } from './FormItem';
import { OrderStyle } from './OrderStyle';

/** What was sent. Of several parcels the first one shows, until the user asks for all. */
export const SectionLogistics = observer(({ parcels }: { parcels: Parcel[] }) => {
  // The length counts on the first render only. One parcel starts as true and needs no button;
  // three start as false, with one parcel and the button showing.
  const [isWhole, setWhole] = useState(parcels.length < 2);
  // Only 1 turns the link on; a missing other_setting counts as off.
  const isTracked = globalStore.configStore.configs.other_setting?.logistics_switch === 1;
  // Has to stay below useState, as hooks must run on every render in the same order.
  if (parcels.length === 0) return null;
  return (
    <View style={OrderStyle.card}>
      {parcels.slice(0, isWhole ? undefined : 1).map((parcel, index) => {
        // Without a number the parcel reads 待揽收, its carrier reads -- and the link is left out.
        // The new name is also the key under which the route receives it.
        const { logistics_no: logistics_number } = parcel;
        return (
          <View key={index} style={[styles.parcel, index > 0 && styles.next]}>
            <FormItem label="物流单号：" value={logistics_number || '待揽收'}>
              {isTracked && Boolean(logistics_number) && (
                <Touchable
                  hitSlop={8}
                  style={styles.link}
                  onPress={() => globalRouter.push('orderLogisticsDetail', { logistics_number })}
                >
                  <Text style={styles.linkText}>查看物流</Text>
                </Touchable>
              )}
            </FormItem>
            <FormItem label="物流公司：" value={logistics_number ? parcel.logistics_name : '--'} />
            <FormItem label="收货人：" value={parcel.consignee} />
            <FormItem label="手机号：" value={parcel.mobile} />
            <FormItem label="收货地址：" value={fullAddress(parcel)} />
            <FormItem label="物料内容：" value={parcel.material_content} />
          </View>
        );
      })}
      {!isWhole && (
        <Touchable hitSlop={8} style={styles.more} onPress={() => setWhole(true)}>
          <Text style={styles.linkText}>查看更多</Text>
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  parcel: { rowGap: 8 },
  next: { paddingTop: 10, borderTopWidth: 1, borderColor: globalColors.splitLine },
  link: { marginLeft: 8 },
  linkText: { fontSize: 14, lineHeight: 20, color: globalColors.protocolColor },
  more: { alignSelf: 'center' },
});
