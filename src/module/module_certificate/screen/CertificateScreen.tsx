/*
 * Shows two tabs, each with a paged list of its own that asks for the kind its tab stands for. The
 * kind also shapes the rows: under `OBTAINED` they are told `isObtain`, which lets number, time
 * and the button to the picture appear.
 */
import { StyleSheet, Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { CertificateApi, CertificateKind as Kind } from '../api/CertificateApi';
import { CertificateView } from '../view/CertificateView';

/**
 * One entry gives a tab both its title and its list, since `Tabs` and the mapped children read the
 * same array and so keep the same order.
 */
const tabs = [
  { title: '已获取', kind: Kind.OBTAINED },
  { title: '待获取', kind: Kind.WAITING },
];

/** The student's certificates, and those that can still be earned. */
export const CertificateScreen = () =>
  wrapWithBottomSafe(
    <>
      <HeaderView title={'certificate'.itn()} />
      <Tabs tabs={tabs} tabBarBackgroundColor="white">
        {tabs.map(({ kind }) => (
          <View key={kind} style={styles.page}>
            <RefreshListView
              onFetch={(page) => CertificateApi.getCert(kind, page)}
              renderItem={({ item }) => (
                <View style={styles.row}>
                  <CertificateView data={item} isObtain={kind === Kind.OBTAINED} />
                </View>
              )}
            />
          </View>
        ))}
      </Tabs>
    </>,
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  row: { paddingHorizontal: 15, borderBottomWidth: 0.5, borderColor: globalColors.splitLine },
});
