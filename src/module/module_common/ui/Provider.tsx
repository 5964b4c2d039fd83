import type { ReactNode } from 'react';
import { PortalHost } from './modal/Portal';
import { ToastView } from './modal/Toast';

/** What the controls need around the app: room above the pages for modals, and above those for messages. */
export const Provider = ({ children }: { children: ReactNode }) => (
  <>
    {children}
    <PortalHost />
    <ToastView />
  </>
);
