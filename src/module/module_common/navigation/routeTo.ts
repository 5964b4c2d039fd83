import { RouterManager } from './RouterManager';
import type { ParamsOf, RouteName } from './routes';

export function routeTo<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) {
  RouterManager.getInstance().push(name, ...params);
}
