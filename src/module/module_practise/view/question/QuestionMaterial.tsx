import { RichText, StyleSheet, Text } from '@common/ui';
import { useState } from 'react';
import { Image, PanResponder, ScrollView, useWindowDimensions, View } from 'react-native';

/** What stays in sight: the handle, and room for the question below. */
const LEAST = 22;
const BELOW = 330;

/** The text that several questions share. Its lower edge can be dragged. */
export function QuestionMaterial({ html }: { html: string }) {
  const { height: windowHeight } = useWindowDimensions();
  const [height, setHeight] = useState(() => adapterSize(120));
  const [isHeld, setHeld] = useState(false);
  const most = Math.max(windowHeight - adapterSize(BELOW), adapterSize(120));
  const [drag] = useState({ from: 0 });
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant: () => {
      drag.from = height;
      setHeld(true);
    },
    onPanResponderMove: (_, { dy }) => setHeight(Math.min(Math.max(drag.from + dy, adapterSize(LEAST)), most)),
    onPanResponderRelease: () => setHeld(false),
    onPanResponderTerminate: () => setHeld(false),
  });
  return (
    <View style={[styles.panel, { height }]}>
      <ScrollView contentContainerStyle={styles.text}>
        <Text style={styles.label}>材料</Text>
        <RichText imgIsNeedPreview nodes={html} />
      </ScrollView>
      <View {...panHandlers} role="separator" accessibilityLabel="调整材料高度" style={styles.handle}>
        <Image
          source={
            isHeld ? globalImages.module_practise_icon_ques_finger_hover : globalImages.module_practise_icon_ques_finger
          }
          style={styles.finger}
        />
      </View>
    </View>
  );
}

const styles = {
  ...StyleSheet.create({
    panel: { backgroundColor: globalColors.backgroundColor },
    text: { padding: 15, paddingBottom: 30 },
    label: { marginBottom: 8, fontSize: 13, fontWeight: 'bold', color: globalColors.mainColor },
    finger: { width: 60, height: 22 },
  }),
  // In browsers a finger on the handle scrolls nothing.
  handle: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    touchAction: 'none',
    cursor: 'ns-resize',
  } as object,
};
