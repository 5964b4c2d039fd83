import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AboveKeyboard } from './AboveKeyboard';
import { BelowPortals, PortalHost } from './modal/Portal';
import { ToastView } from './modal/Toast';

/** Most phones know their safe area from the start. The others and browsers measure it, and nothing waits for that. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: StatusBar.currentHeight ?? 0, right: 0, bottom: 0, left: 0 },
};

/** What the controls need around the app: room above the pages for modals, and above those for messages. */
export const Provider = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <AboveKeyboard>
      <BelowPortals>{children}</BelowPortals>
    </AboveKeyboard>
    <PortalHost />
    <ToastView />
  </SafeAreaProvider>
);
