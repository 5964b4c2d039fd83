/*
 * Lays out a bottom sheet with 取消 at the left, 确认 at the right and the given content. Cancelling
 * closes the modal here, while confirming just calls back.
 */
import { globalColors } from '@common/style/colors';
import { BottomSheet, pressedByEnter, StyleSheet, Text, Touchable } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import type { ReactNode } from 'react';

interface PopupViewProps {
  content: ReactNode;
  /**
   * The sheet stays open after this call, so closing it is up to the caller.
   */
  confirmOnPress(): void;
}

/** What a modal that slides up holds: words to cancel or confirm, and the content below them. */
export const PopupView = ({ content, confirmOnPress }: PopupViewProps) => (
  <BottomSheet
    style={styles.sheet}
    left={<Word text="取消" onPress={() => closeModal()} />}
    right={<Word {...pressedByEnter} text="确认" onPress={confirmOnPress} />}
  >
    {content}
  </BottomSheet>
);

/**
 * The rest props carry `onPress` and whatever `pressedByEnter` adds to the touchable.
 */
const Word = ({ text, ...props }: { text: string; onPress(): void }) => (
  <Touchable {...props}>
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  sheet: { minHeight: 264 },
  text: { lineHeight: 44, paddingHorizontal: 5, fontSize: 14, color: globalColors.mainColor },
});
