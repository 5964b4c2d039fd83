import { type ComponentProps, lazy, Suspense } from 'react';

/** Few pages draw, so the code for it comes on demand. Where it can't be loaded, the place stays empty. */
const Drawing = lazy(async () => {
  const library = await import('react-native-svg').catch(() => null);
  return { default: library?.SvgXml ?? (() => null) };
});

/**
 * A drawing from its markup. The only way to the library: a second import, from any feature, would move all of it
 * into the app's first load.
 */
export const SvgXml = (props: ComponentProps<typeof Drawing>) => (
  <Suspense>
    <Drawing {...props} />
  </Suspense>
);
