/*
 * Draws one pressable row for each route name in the navigator's root state, leaving out a few,
 * and a press goes to that route.
 */
import type { RouteName } from '@common/navigation/routes';
import { StyleSheet, Text } from '@common/ui';
import { Pressable, ScrollView } from 'react-native';

const NOT_LISTED = ['home', 'launch', 'abc'];

/** Until the school's home page stands here: a list of the pages that exist. */
export function StartScreen() {
  // Without a navigator or a root state the list is empty, and the page shows no rows.
  const names = globalRouter.getNavigation()?.getRootState()?.routeNames ?? [];
  return wrapWithSafe(
    <ScrollView>
      {names
        .filter((name) => !NOT_LISTED.includes(name))
        .map((name) => (
          <Pressable key={name} accessibilityRole="link" style={styles.row} onPress={() => routeTo(name as RouteName)}>
            <Text>{name}</Text>
          </Pressable>
        ))}
    </ScrollView>,
  );
}

const styles = StyleSheet.create({ row: { padding: 15, borderBottomWidth: 0.5, borderColor: '#EDEDED' } });
