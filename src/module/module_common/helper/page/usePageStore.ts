import { useRenewal } from '@common/ground/useRenewal';
import { useEffect, useState } from 'react';

interface PageStore {
  /** Loads again what the store has loaded by itself: whenever somebody comes back, or something changes below the page. */
  renew?(): void;
  dispose?(): void;
}

/** One store for each mounted page, made before the first drawing and told when the page closes. */
export function usePageStore<Store extends object>(create: () => Store): Store {
  const [store] = useState(create);
  useRenewal(() => (store as PageStore).renew?.());
  useEffect(() => () => (store as PageStore).dispose?.(), [store]);
  return store;
}
