import { type ComponentType, use } from 'react';

/**
 * The screens of one feature, loaded together when the first of them opens:
 * `const screen = lazyScreens(() => import('./screens'))`, then `screen('CourseDetailScreen')`.
 */
export function lazyScreens<Screens extends Record<string, ComponentType<any>>>(load: () => Promise<Screens>) {
  let loading: Promise<Screens> | undefined;
  const screens = () => {
    loading ??= load().catch((error) => {
      // The next try asks again instead of repeating this failure.
      loading = undefined;
      throw error;
    });
    return loading;
  };
  return (name: keyof Screens) =>
    // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, while its table is built
    function LazyScreen(props: object) {
      const Screen = use(screens())[name] as ComponentType<object>;
      return <Screen {...props} />;
    };
}
