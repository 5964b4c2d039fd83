import type { ParamsOf, RouteName } from './routes';

export function routeTo<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) {
  globalRouter.push(name, ...params);
}
