/*
 * Shows the steps of one parcel, found by the logistics number from the route. The reply is mapped
 * into a bean in local state, and each step is drawn knowing whether it is the first or the last,
 * the first being the newest. A reply without steps gives a picture and a text instead of a blank
 * page.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { OrderApi } from '../api/OrderApi';
import { LogisticsDetailBean } from '../bean/LogisticsDetailBean';
import { TrackingStep } from '../view/TrackingStep';

/** The way of a parcel. */
export function OrderLogisticsDetailScreen(screen: ScreenProps<'orderLogisticsDetail'>) {
  const { logistics_number = '' } = globalRouter.getParams(screen);
  // Begins with a bean without steps and is replaced as a whole by each reply. The steps carry no
  // id, so their place serves as the key.
  const [{ data: steps }, setBean] = useState(() => new LogisticsDetailBean());
  return wrapWithSafe(
    <>
      <HeaderView title={'orderLogisticsDetail'.itn()} />
      <LoadDataContainerView
        onFetch={() => OrderApi.getLogisticsDetail(logistics_number)}
        onLoadSuccess={(reply) => setBean(mapRecord(LogisticsDetailBean, reply))}
      >
        {steps.length > 0 ? (
          <ScrollView contentContainerStyle={styles.steps}>
            {steps.map((step, index) => (
              <TrackingStep key={index} step={step} isFirst={index === 0} isLast={index === steps.length - 1} />
            ))}
          </ScrollView>
        ) : (
          <EmptyStateView
            emptyImage={globalImages.module_order_bg_empty}
            imageStyle={styles.picture}
            emptyText="未查询到结果，请稍后再试"
          />
        )}
      </LoadDataContainerView>
    </>,
  );
}

const styles = StyleSheet.create({
  steps: { marginTop: 10, padding: 15, backgroundColor: 'white' },
  picture: { width: 150, height: 120 },
});
