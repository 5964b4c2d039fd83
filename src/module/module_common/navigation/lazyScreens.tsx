import { useCode } from '@common/helper/load/useCode';
import { LoadingView } from '@common/view/state/LoadingView';
import type { ComponentType } from 'react';

/**
 * The screens of one feature, loaded together when the first of them opens:
 * `const screen = lazyScreens(() => import('./screens'))`, then `screen('CourseDetailScreen')`.
 */
export function lazyScreens<Screens extends Record<string, ComponentType<any>>>(load: () => Promise<Screens>) {
  const screens = { load };
  return (name: keyof Screens) =>
    // Not with Suspense: it draws a page several times before it keeps one, and each time makes the page's store anew.
    // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, while its table is built
    function LazyScreen(props: object) {
      const { code, failure } = useCode(screens);
      const Screen = code?.[name] as ComponentType<object> | undefined;
      if (Screen) return <Screen {...props} />;
      if (failure) throw failure;
      return <LoadingView />;
    };
}
