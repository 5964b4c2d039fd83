/*
 * Builds the props that let a dragged control also move by single steps, with arrow keys and
 * screen reader actions ending in the same `step` callback.
 */
import type { AccessibilityActionEvent } from 'react-native';

interface Key {
  key: string;
  preventDefault(): void;
}

/** Lets arrow keys and screen readers change a control that others drag. */
export const adjustable = (step: (by: 1 | -1) => void, lessKey = 'ArrowLeft', moreKey = 'ArrowRight') => ({
  accessible: true,
  accessibilityRole: 'adjustable' as const,
  tabIndex: 0 as const,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    step(nativeEvent.actionName === 'increment' ? 1 : -1),
  onKeyDown(event: Key) {
    // Other keys keep their default, while the two handled ones lose theirs, such as scrolling the
    // page.
    if (event.key !== lessKey && event.key !== moreKey) return;
    event.preventDefault();
    step(event.key === moreKey ? 1 : -1);
  },
});
