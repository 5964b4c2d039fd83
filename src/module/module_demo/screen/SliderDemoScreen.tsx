import { StyleSheet, Text } from '@common/ui';
import { QvnSlider } from '@common/view/form/QvnSlider';
import { useState } from 'react';
import { View } from 'react-native';

export function SliderDemoScreen() {
  const [value, setValue] = useState(1);
  return wrapWithSafe(
    <>
      <Text>值{value}</Text>
      <View style={styles.row}>
        <Text>0</Text>
        <QvnSlider accessibilityLabel="值" value={value} max={100} onChange={setValue} />
        <Text>100</Text>
      </View>
    </>,
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 30 } });
