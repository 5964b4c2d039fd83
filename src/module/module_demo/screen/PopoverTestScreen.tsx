import { Picture, Popover, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { View } from 'react-native';
import { TextButton } from '../view/TextButton';

const Bubble = ({ texts }: { texts: string[] }) => (
  <View style={styles.bubble}>
    {texts.map((text) => (
      <Text key={text}>{text}</Text>
    ))}
  </View>
);

export const PopoverTestScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title="popover" />
      <View style={styles.centre}>
        <TextButton text="testBtn" onPress={() => console.log('testBtn')} />
      </View>
      <View style={styles.column}>
        <Popover placement="top" triggerStyle={styles.trigger} overlay={<Bubble texts={['1', '2', '3']} />}>
          <Text style={styles.red}>popover</Text>
        </Popover>
      </View>
      <View style={styles.box}>
        <Popover accessibilityLabel="标记" overlay={<Bubble texts={['999', '2', '3']} />}>
          <Picture source={globalImages.module_study_course_mark} style={styles.mark} />
        </Popover>
      </View>
    </>,
  );

const styles = StyleSheet.create({
  centre: { alignItems: 'center' },
  column: { paddingHorizontal: 20 },
  trigger: { right: 10, top: 90 },
  red: { backgroundColor: 'red' },
  box: { width: 100, height: 100, justifyContent: 'center', alignItems: 'center', backgroundColor: 'grey' },
  mark: { width: 30, height: 30, backgroundColor: 'pink' },
  bubble: { width: 100 },
});
