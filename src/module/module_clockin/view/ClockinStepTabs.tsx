/*
 * Draws a strip of numbered tabs that scrolls sideways, and hands the pressed step to the store.
 * The selected tab is found by identity, so `currentItem` has to be the very object in
 * `rabbit_activity`; a copy with the same id would select nothing. Picture and spoken label both
 * follow `is_question`, which stands for a finished step here.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import type { ClockinStepStore } from '../store/ClockinStepStore';

/** The steps of a challenge: a press shows another one. */
export const ClockinStepTabs = observer(({ store }: { store: ClockinStepStore }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.tabs}
  >
    {store.data.rabbit_activity.map((step, index) => (
      <Touchable
        key={step.id}
        accessibilityLabel={`第${index + 1}次${step.is_question ? ' 已打卡' : ''}`}
        aria-selected={step === store.currentItem}
        style={styles.tab}
        onPress={() => store.changeItem(step)}
      >
        <Picture
          source={step.is_question ? globalImages.module_clockin_step_complete : globalImages.module_clockin_step}
          style={styles.sign}
        />
        <Text style={styles.text}>{`第${index + 1}次`}</Text>
      </Touchable>
    ))}
  </ScrollView>
));

/**
 * A `ScrollView` grows into free space by default; `flexGrow: 0` keeps the strip as high as its
 * tabs.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: 'white' },
  tabs: { paddingHorizontal: 5, paddingVertical: 12 },
  tab: { width: 60, alignItems: 'center', rowGap: 6 },
  sign: { width: 36, height: 36 },
  text: { fontSize: 12, color: globalColors.contentColor },
});
