import { AccessibilityInfo, type View } from 'react-native';

/** Has a screen reader say this once it has finished what it is saying. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Leads a screen reader to a view, which it reads. */
export const readFrom = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
