import { AppRoutes } from '@common/app/AppRoutes';
import type { RouteName } from '@common/navigation/routes';
import { StyleSheet, Text } from '@common/ui';
import { Pressable, ScrollView } from 'react-native';

/** Until the school's home page stands here: a list of the pages that exist. */
export function StartScreen() {
  return wrapWithSafe(
    <ScrollView>
      {Object.entries(AppRoutes).map(([name, { title }]) => (
        <Pressable key={name} accessibilityRole="link" style={styles.row} onPress={() => routeTo(name as RouteName)}>
          <Text>{title}</Text>
        </Pressable>
      ))}
    </ScrollView>,
  );
}

const styles = StyleSheet.create({ row: { padding: 15, borderBottomWidth: 0.5, borderColor: '#EDEDED' } });
