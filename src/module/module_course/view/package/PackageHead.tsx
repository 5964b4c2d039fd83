/*
 * Draws the top of a package page: the cover, a row with prices and sales, and then whatever the
 * caller passes as children. The exported packageStyles give callers the text styles for those
 * children, so that name and description look alike wherever this head is used.
 */
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface PackageHeadProps {
  cover: string;
  /**
   * Compared strictly with formerPrice: 100 and 100 draw a single price, while 100 and 200 add the
   * struck one. A number and a text with the same digits would count as different.
   */
  price: number;
  /** Struck through where it is another one. */
  formerPrice: number;
  /** How many have bought it. */
  sales: string;
  /**
   * Placed under the price row, with the same gap of 10 between all of them.
   */
  children: ReactNode;
}

/** What a package is called, and what it costs. */
export const PackageHead = ({ cover, price, formerPrice, sales, children }: PackageHeadProps) => (
  <View style={styles.head}>
    <ImageExt source={{ uri: cover }} errorSource={globalImages.module_common_empty} style={styles.cover} />
    <View style={styles.facts}>
      <View style={styles.prices}>
        <PriceView price={price} fontSize={18} />
        {formerPrice !== price && <PriceView isMidLinePrice price={formerPrice} />}
        <Text style={styles.sales}>{sales}</Text>
      </View>
      {children}
    </View>
  </View>
);

/** The words below the name. */
export const packageStyles = StyleSheet.create({
  name: { fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 13, color: globalColors.contentColor },
});

const styles = StyleSheet.create({
  head: { backgroundColor: 'white' },
  cover: { width: '100%', height: 230 },
  facts: { padding: 15, rowGap: 10 },
  prices: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 8 },
  sales: { marginLeft: 'auto', fontSize: 12, color: globalColors.supportColor },
});
