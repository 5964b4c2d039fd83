/*
 * Loads the terms of use as HTML and shows them in a scrolling page, or the empty state when there
 * are none.
 */
import { RichText, StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { LoadState } from '@common/view/state/LoadState';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { CouponApi } from '../api/CouponApi';

export function CouponUseRulesScreen() {
  const [rules, setRules] = useState('');
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'couponUseRules'.itn()} />
      <LoadDataContainerView
        onFetch={() => CouponApi.couponRules()}
        onLoadSuccess={(reply, setLoadState) => {
          // The container fetches, but the text is kept here, as the page renders it. A missing
          // reply or field becomes an empty text.
          setRules(reply?.coupon_use_contract ?? '');
          // A request that succeeds without any text would otherwise leave a blank page.
          if (!reply?.coupon_use_contract) setLoadState(LoadState.Empty);
        }}
      >
        <ScrollView contentContainerStyle={styles.page}>
          <RichText nodes={rules} htmlBackgroundColor="white" />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, padding: 15, backgroundColor: 'white' } });
