/*
 * Lays out the closing page of a purchase: a header with a translated title, then a scrolling
 * column with the success picture on top and the caller's children centred below it. It holds no
 * state, so what the children show is up to the caller.
 */
import { Picture, StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** What a purchase ends with. */
export const SuccessView = ({ children }: { children: ReactNode }) =>
  wrapWithBottomSafe(
    <>
      <HeaderView title={'openSuccess'.itn()} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Picture source={globalImages.module_vip_tag_success} style={styles.picture} />
        {children}
      </ScrollView>
    </>,
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { paddingVertical: 60, paddingHorizontal: 15, alignItems: 'center' },
  picture: { width: 96, height: 96, marginBottom: 24 },
});
