import { useEffect, useState } from 'react';

/** One store for each mounted page, made before the first drawing and told when the page closes. */
export function usePageStore<Store extends object>(create: () => Store): Store {
  const [store] = useState(create);
  useEffect(() => () => (store as { dispose?(): void }).dispose?.(), [store]);
  return store;
}
