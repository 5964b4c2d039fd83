/*
 * Draws one white card per level, in the order of the array: its name, the conditions for reaching
 * it and its two commission rates. The sentences of the conditions come from conditionsOf, which
 * reads the thresholds in the bean. The position in the array alone decides which level is
 * described as the default, so the default level has to come first.
 */
import type { DistributeLevelBean } from '@common/distribute/distributeBeans';
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { SectionTitle } from '../SectionTitle';

/** What each level takes and gives. */
export const LevelListView = ({ levels }: { levels: DistributeLevelBean[] }) => (
  <View style={styles.list}>
    <SectionTitle title="等级说明" />
    {levels.map((level, index) => (
      <View key={level.id} style={styles.card}>
        <Text style={styles.name}>{level.level_name}</Text>
        <Text style={styles.head}>升级条件</Text>
        {conditionsOf(level, index === 0).map((condition) => (
          <Text key={condition} style={styles.text}>
            {condition}
          </Text>
        ))}
        <Text style={styles.head}>等级权益</Text>
        <Text style={styles.text}>
          分销佣金比例：<Text style={styles.rate}>{level.commission_rate}%</Text>
        </Text>
        <Text style={styles.text}>
          邀请佣金比例：<Text style={styles.rate}>{level.invite_rate}%</Text>
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Each entry is a sentence or false, and the filter takes out the false ones, so a threshold of 0
 * is not mentioned. A later level with distribute_num 5 and zeros elsewhere gives just
 * 下级分销员人数累计达5人. The sentences also serve as React keys, so no two of them may read the same within
 * a card.
 */
const conditionsOf = (level: DistributeLevelBean, isFirst: boolean) =>
  [
    isFirst && '成为分销员后，默认为该等级',
    level.total_commission !== 0 && `合计佣金累计达${level.total_commission.toFixPrice()}元`,
    level.total_sale !== 0 && `消费金额累计达${level.total_sale.toFixPrice()}元`,
    level.distribute_num !== 0 && `下级分销员人数累计达${level.distribute_num}人`,
    level.custom_num !== 0 && `客户累计达${level.custom_num}人`,
  ].filter((condition) => condition !== false);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 15, paddingBottom: 20, rowGap: 12 },
  card: { padding: 15, borderRadius: 10, rowGap: 8, backgroundColor: 'white' },
  name: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  head: { marginTop: 4, fontSize: 14, color: globalColors.titleColor },
  text: { fontSize: 13, color: globalColors.supportColor },
  rate: { color: globalColors.contentColor },
});
