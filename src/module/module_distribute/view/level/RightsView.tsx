/*
 * Shows the name of the user's level as a heading and below it two columns, one for each kind of
 * commission. The rates come from the user's own record, not from the list of levels, and are
 * printed as they are before a percent sign: a commission_rate of 5 reads 5%. It keeps no state.
 */
import type { DistributeUserBean } from '@common/distribute/distributeBeans';
import { Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { Column, Columns } from '../Columns';

/** What the user earns at his level. */
export const RightsView = ({ rights }: { rights: DistributeUserBean }) => (
  <View style={styles.card}>
    <Text accessibilityRole="header" style={styles.title}>
      {rights.level_name}
    </Text>
    <Columns>
      <Column>
        <Picture source={globalImages.module_distribute_ic_rights_distribute} style={styles.picture} />
        <Text style={globalStyles.titleText}>分销佣金</Text>
        <Text style={globalStyles.supportText}>分销佣金比例{rights.commission_rate}%</Text>
      </Column>
      <Column>
        <Picture source={globalImages.module_distribute_ic_rights_invite} style={styles.picture} />
        <Text style={globalStyles.titleText}>邀请佣金</Text>
        <Text style={globalStyles.supportText}>邀请佣金比例{rights.invite_rate}%</Text>
      </Column>
    </Columns>
  </View>
);

/**
 * The card has no horizontal padding, so the columns get its full width and the title needs a left
 * margin of its own.
 */
const styles = StyleSheet.create({
  card: { margin: 15, paddingVertical: 18, borderRadius: 10, backgroundColor: 'white' },
  title: { marginLeft: 15, marginBottom: 15, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  picture: { width: 44, height: 44 },
});
