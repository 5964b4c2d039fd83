import { adjustable, Picture, RichText, StyleSheet, Text } from '@common/ui';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, ScrollView, View } from 'react-native';

/** Of the handle, which always stays in sight. */
const LEAST = 22;
/** For keys. */
const STEP = 40;

interface QuestionMaterialProps {
  html: string;
  /** How high it can become. */
  room: number;
}

/** The text that several questions share. Its lower edge can be dragged. */
export function QuestionMaterial({ html, room }: QuestionMaterialProps) {
  const [height, setHeight] = useState(() => adapterSize(120));
  const [isHeld, setHeld] = useState(false);
  /** The height when the finger is at the top of the screen. */
  const offset = useRef(0);
  const change = (wanted: number) => setHeight(Math.max(adapterSize(LEAST), Math.min(wanted, room)));
  const hold = ({ nativeEvent }: GestureResponderEvent) => {
    offset.current = height - nativeEvent.pageY;
    setHeld(true);
  };
  return (
    <View style={[styles.panel, { height }]}>
      <ScrollView contentContainerStyle={styles.text}>
        <Text style={styles.label}>材料</Text>
        <RichText imgIsNeedPreview nodes={html} />
      </ScrollView>
      <View
        {...adjustable((by) => change(height + by * STEP))}
        accessibilityLabel="材料高度"
        aria-valuenow={Math.round(height)}
        style={styles.handle}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={hold}
        onResponderMove={({ nativeEvent }) => change(offset.current + nativeEvent.pageY)}
        onResponderRelease={() => setHeld(false)}
        onResponderTerminate={() => setHeld(false)}
      >
        <Picture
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
    text: { padding: 15 },
    label: { marginBottom: 8, fontSize: 13, fontWeight: 'bold', color: globalColors.mainColor },
    finger: { width: 60, height: 22 },
  }),
  // In browsers a finger on the handle scrolls and marks nothing.
  handle: {
    alignItems: 'center',
    touchAction: 'none',
    userSelect: 'none',
    cursor: 'ns-resize',
  } as object,
};
