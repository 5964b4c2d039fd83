/*
 * Shows the school's suggestions under headings for courses, classes and goods, all from one
 * request. The container calls `load` and its reply becomes the state, from which the sections are
 * worked out on each render. Each heading leads to the full list of its kind, with the same enum
 * value that the list screen reads from `type`.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import { ShareGoodsTypeEnum as Kind } from '@common/distribute/distributeEnums';
import { listOf } from '@common/helper/load/listOf';
import { StyleSheet } from '@common/ui';
import { MoreView } from '@common/view/bar/MoreView';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { DistributableBean } from '../bean/DistributableBean';
import { DistributableItem } from '../view/DistributableItem';
import { SectionTitle } from '../view/SectionTitle';

/**
 * Stands outside the component so that the state can take its type from the reply.
 */
const load = () => DistributeApi.getRecommendGoodsList<DistributableBean>();

/** What the school suggests to recommend. */
export function DistributeGoodsScreen() {
  // Undefined until the first reply. The sections exist even then, with undefined `items`, which
  // is why listOf comes between them and map.
  const [data, setData] = useState<Awaited<ReturnType<typeof load>>>();
  // Each section ties a list of the reply to its kind, which serves as key, as param for the full
  // list and for the rows. Classes appear only with the 'class' switch on, and the switch is asked
  // for them alone. A section without items keeps its heading and the way to the full list.
  const sections = [
    { title: '课程推荐', kind: Kind.COURSE, items: data?.course },
    { title: '班级推荐', kind: Kind.CLASS, items: data?.classes },
    { title: '商品推荐', kind: Kind.GOODS, items: data?.goods },
  ].filter(({ kind }) => kind !== Kind.CLASS || globalStore.configStore.getSwitch('class'));
  return wrapWithSafe(
    <>
      <HeaderView title={'distributeGoods'.itn()} />
      <LoadDataContainerView onFetch={load} onLoadSuccess={(reply) => setData(reply)}>
        <ScrollView contentContainerStyle={styles.page}>
          {sections.map(({ title, kind, items }) => (
            <View key={kind}>
              <View style={styles.head}>
                <SectionTitle title={title} />
                <MoreView onPress={() => globalRouter.push('distributeGoodsList', { type: kind })} />
              </View>
              {listOf(items).map((item) => (
                <DistributableItem key={item.id} data={item} kind={kind} commissionType={data?.commission_type} />
              ))}
            </View>
          ))}
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  head: { marginTop: 18, marginHorizontal: 15, flexDirection: 'row', justifyContent: 'space-between' },
});
