import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

/** A view that works unseen for all pages. */
export const backstage = observable.box<ReactNode>(null, { deep: false });

/** Its place, in the root view. */
export const Backstage = observer(() => backstage.get());
