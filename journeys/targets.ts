import Module from 'node:module';
import type { RouteEntry } from '@common/navigation/routes';

/** Stands for all that the route tables name but that only a browser or a phone can load: screens and texts. */
const anything: any = new Proxy(() => anything, { get: () => anything });

function loadRoutes(): Record<string, RouteEntry> {
  Object.assign(String.prototype, { itn: String.prototype.toString });
  const modules = Module as any;
  const load = modules._load;
  modules._load = (name: string, parent: { filename: string }, isMain: boolean) =>
    parent.filename.includes('/src/') && !/(routes|params)$/i.test(name) ? anything : load(name, parent, isMain);
  const { NavigatorRoutes } = require('../src/module/module_common/app/AppRoutes');
  modules._load = load;
  return NavigatorRoutes;
}

export interface Target {
  name: string;
  /** As another page would give them. */
  params: Record<string, unknown>;
  address?: string;
}

/** Every page, with "1" or "true" for each parameter that can be that. */
export const targets = Object.entries(loadRoutes()).map(([name, { path, params = {} }]): Target => {
  const known = Object.entries(params).flatMap(([key, kind]) => {
    const text = ['1', 'true'].find((sample) => kind.parse(sample) !== undefined);
    return text ? [{ key, text, value: kind.parse(text) }] : [];
  });
  const query = new URLSearchParams(known.map(({ key, text }) => [key, text]));
  return {
    name,
    params: Object.fromEntries(known.map(({ key, value }) => [key, value])),
    address: path && `/${path.replace(/:(\w+)/g, (_, key) => query.get(key) ?? '')}?${query}`,
  };
});
