/*
 * Shows the panel that store.sheet names, either the card, the report form or the introduction to
 * a part of a paper, and slides it in and out. The store says what should be open, while a local
 * state remembers what is still drawn, so a closing panel keeps its content until it is out of
 * sight. Panels close themselves by setting the sheet to CLOSE.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { useBackPress } from '@common/ui/modal/useBackPress';
import { glide } from '@common/ui/motion';
import { readFrom } from '@common/ui/screenReader';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, useWindowDimensions, type View } from 'react-native';
import { SheetModalKey } from '../../enum/practise';
import { QuestionCard } from './QuestionCard';
import { useQuestionStore } from './QuestionContext';
import { QuestionFeedback } from './QuestionFeedback';

/**
 * Functions, so only the shown panel is created. CLOSE has no entry and must be ruled out before
 * the lookup.
 */
const panels = {
  [SheetModalKey.CARD]: () => <QuestionCard />,
  [SheetModalKey.FEEDBACK]: () => <QuestionFeedback />,
  [SheetModalKey.PAPAERINFO]: () => <QuestionPaperInfo />,
};

/**
 * The introduction has no fixed name and is labelled with that of its paper part.
 */
const names: { [Sheet in SheetModalKey]?: string } = {
  [SheetModalKey.CARD]: '答题卡',
  [SheetModalKey.FEEDBACK]: '纠错',
};

/** Slides over the question from the right. */
export const QuestionSheet = observer(() => {
  const store = useQuestionStore();
  const { sheet } = store;
  const { width } = useWindowDimensions();
  const isOpen = sheet !== SheetModalKey.CLOSE;
  useBackPress(isOpen, () => store.setSheet(SheetModalKey.CLOSE));
  // A share of the width: 0 is in place, 1 is out to the right. A sheet that is open from the
  // start stands there without sliding.
  const offset = useRef(new Animated.Value(isOpen ? 0 : 1)).current;
  /** Stays while it slides out. */
  const [shown, setShown] = useState(sheet);
  // Set while drawing, so React draws again at once with the new panel. The comparison ends this
  // after one round.
  if (isOpen && shown !== sheet) setShown(sheet);
  useEffect(() => {
    const slide = glide(offset, { toValue: isOpen ? 0 : 1, duration: 300 });
    // A slide that is stopped because the sheet opens again reports finished as false, so the
    // panel is not taken away.
    slide.start(({ finished }) => finished && !isOpen && setShown(SheetModalKey.CLOSE));
    return () => slide.stop();
  }, [offset, isOpen]);
  const panel = useRef<View>(null);
  // The question below has lost a screen reader's place, and the keys'.
  useEffect(() => {
    // The panel is already mounted here, because shown was set during the same render.
    if (isOpen && panel.current) readFrom(panel.current);
  }, [isOpen]);
  // Stands below all hooks, which React needs to be called in every render.
  if (shown === SheetModalKey.CLOSE) return null;
  // Halfway on a screen 400 wide the panel is 200 to the right.
  const translateX = offset.interpolate({ inputRange: [0, 1], outputRange: [0, width] });
  return (
    <Animated.View
      ref={panel}
      role="group"
      tabIndex={-1}
      aria-label={names[shown] ?? store.paperInfo.name}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[styles.panel, { transform: [{ translateX }] }]}
    >
      {panels[shown]()}
    </Animated.View>
  );
});

/** Introduces the part of a paper that begins. */
const QuestionPaperInfo = observer(() => {
  const store = useQuestionStore();
  const { name, introduce } = store.paperInfo;
  return (
    <Touchable style={styles.info} onPress={() => store.setSheet(SheetModalKey.CLOSE)}>
      <ScrollView>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.introduction}>{introduce}</Text>
      </ScrollView>
      <Text style={styles.hint}>轻触屏幕，开始答题</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: 'white' },
  info: { flex: 1, padding: 25 },
  name: { fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  hint: { fontSize: 13, textAlign: 'center', color: globalColors.supportColor },
  introduction: { marginTop: 15, fontSize: 15, lineHeight: 24, color: globalColors.contentColor },
});
