import { LoadingView } from '@common/view/state/LoadingView';
import { type ComponentType, useEffect, useState } from 'react';

/**
 * The screens of one feature, loaded together when the first of them opens:
 * `const screen = lazyScreens(() => import('./screens'))`, then `screen('CourseDetailScreen')`.
 */
export function lazyScreens<Screens extends Record<string, ComponentType<any>>>(load: () => Promise<Screens>) {
  let screens: Screens | undefined;
  return (name: keyof Screens) =>
    // Not with Suspense: it draws a page several times before it keeps one, and each time makes the page's store anew.
    // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, while its table is built
    function LazyScreen(props: object) {
      const [, draw] = useState(screens);
      const [failure, setFailure] = useState<{ error: unknown }>();
      useEffect(() => {
        if (screens) return;
        load().then(
          (loaded) => {
            screens = loaded;
            draw(loaded);
          },
          (error) => setFailure({ error }),
        );
      }, []);
      if (failure) throw failure.error;
      if (!screens) return <LoadingView />;
      const Screen = screens[name] as ComponentType<object>;
      return <Screen {...props} />;
    };
}
