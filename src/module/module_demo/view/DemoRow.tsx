import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

/** The red box that every demo list has for its rows. */
export const DemoRow = ({ text }: { text: string | number }) => (
  <View style={styles.row}>
    <Text>{text}</Text>
  </View>
);

const styles = StyleSheet.create({ row: { height: 100, marginTop: 10, backgroundColor: 'red' } });
