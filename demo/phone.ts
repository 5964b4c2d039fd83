// Starts the app's release bundle as a phone does, and ends when the home page has its rows. Whatever the app throws, or
// a picture that the build has left out, ends it as a failure: npx tsx demo/phone.ts ios build/phones/ios/main.jsbundle
import { randomUUID } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import vm from 'node:vm';
import * as expo from '../node_modules/expo-modules-core/src/polyfill/CoreModule';
import { forget } from '../scripts/oldestBrowsers';
import { school } from './school';

/**
 * The first two entries are Node and this script.
 */
const [platform, bundle] = process.argv.slice(2);
const screen = { width: 375, height: 812, scale: 3, fontScale: 1 };

function fail(problem: string): never {
  console.log(problem);
  process.exit(1);
}

/** The modules of the preview's host, on a page that shows nothing. */
function hostModules() {
  // Each property read from it and each call of it gives the same object again, so chains such as
  // document.body.appendChild(…) run through without effect.
  const nothing: any = new Proxy(() => nothing, { get: () => nothing });
  // What the document does not name itself is taken from its prototype, so only currentScript is
  // real here.
  const document = { __proto__: nothing, currentScript: { dataset: { phone: platform } } };
  const location = new URL('http://school.example');
  const page: any = vm.createContext({ document, location, localStorage: nothing, performance, setTimeout });
  page.window = page;
  // With window and parent the same, the host does not take itself for a page shown within another
  // phone and goes on.
  page.parent = page;
  // The host comes last because it calls what the others put on globalThis while it starts.
  for (const name of ['video', 'downloads', 'keyboard', 'fetch', 'clock', 'host']) {
    vm.runInContext(readFileSync(`demo/host/${name}.js`, 'utf8'), page);
  }
  return page.nativeHost.modules;
}

/** A phone's modules have many more methods: those do nothing. */
function whole(known: object = {}) {
  const module: any = { getConstants: () => ({}), ...known };
  // An unknown name gives a function that returns undefined. 'then' is left out, because await
  // would otherwise take the module for a promise, call that function and wait for ever.
  return new Proxy(module, { get: (_, name) => (name in module || name === 'then' ? module[name] : () => undefined) });
}

/** What the app does without where a phone lacks it. All else is there. */
const MISSING = /^(EXDevLauncher|ExpoUpdates|NativePerformanceCxx)$/;
const phoneWith = (modules: Record<string, object>) =>
  new Proxy(modules, { get: (_, name: string) => (MISSING.test(name) ? undefined : whole(modules[name])) });

class NativeResponse extends expo.SharedObject<{}> {
  /**
   * Set by NativeRequest.start; status, headers and text may be read only after that.
   */
  reply!: Response;
  text = () => this.reply.text();
  get status() {
    return this.reply.status;
  }
  get _rawHeaders() {
    return [...this.reply.headers];
  }
}

class NativeRequest {
  constructor(private response: NativeResponse) {}
  async start(address: string, request: RequestInit, body?: BodyInit) {
    // The school answers within this process, so no server has to run.
    this.response.reply = await school.request(address, { ...request, body });
  }
}

interface View {
  name: string;
  props: any;
  /** By which React knows it. */
  handle: object;
  children: View[];
}

/**
 * Each copy gets its own list of children, so appendChild on a clone leaves the earlier view as it
 * was. The handle is carried over, and props given as null change nothing.
 */
const copy = (view: View, props: object | null = {}, children = view.children): View => ({
  ...view,
  props: { ...view.props, ...props },
  children: [...children],
});

/**
 * Holds handles, not views: a view is copied when it changes but keeps its handle, so its layout
 * is told once.
 */
const placed = new Set<object>();
let tell: (handle: object, event: string, payload: object) => void;

/** Tells a new view that it has a place, and gives the texts in it. */
function show({ name, props, handle, children }: View): string {
  if (props.onLayout && !placed.has(handle)) {
    placed.add(handle);
    // Told from a timer, so that the event reaches the app only after the present commit is done.
    setTimeout(() => tell(handle, 'topLayout', { layout: { x: 0, y: 0, ...screen } }));
  }
  // A source may be one object, a list or missing; wrapping and flattening makes a list of each.
  // Only file: addresses are checked on the disk.
  for (const { uri = '' } of [props.source ?? props.src ?? []].flat()) {
    if (uri.startsWith('file:') && !existsSync(fileURLToPath(uri))) fail(`The build lacks a picture: ${uri}`);
  }
  return name === 'RCTRawText' ? props.text : children.map(show).join(' ');
}

const views = whole({
  createNode: (_tag: number, name: string, _root: number, props: object | null, handle: object) =>
    copy({ name, props, handle, children: [] }),
  cloneNode: copy,
  cloneNodeWithNewProps: copy,
  cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, {}, children),
  // The props are the last argument, with or without children before them. pop runs first: of
  // (children, props) it leaves the children at index 0, and of (props) alone it leaves nothing,
  // hence the empty list.
  cloneNodeWithNewChildrenAndProps: (view: View, ...changes: any[]) => copy(view, changes.pop(), changes[0] ?? []),
  appendChild(parent: View, child: View) {
    parent.children.push(child);
    return parent;
  },
  createChildSet: () => [],
  appendChildToSet: (set: View[], child: View) => set.push(child),
  // Gets the whole tree at each commit, and show walks it for its side effects too. Once the text
  // of the awaited row is in it, the process ends a second later with code 0.
  completeRoot(_root: number, children: View[]) {
    // What goes wrong just after it counts too.
    if (children.map(show).join().includes('考研政治公开课')) setTimeout(process.exit, 1000);
  },
  registerEventHandler(handler: typeof tell) {
    tell = handler;
  },
  measureLayout: (_view: View, _other: View, _fail: () => void, done: (...place: number[]) => void) =>
    done(0, 0, screen.width, screen.height),
});

const constant = (constants: object) => ({ getConstants: () => constants });
const links = { getInitialURL: async () => null };
const animations = {
  // No frames are played: the animation is reported as finished at the next timer, so what waits
  // for its end goes on.
  startAnimatingNode: (_animation: number, _value: number, _config: object, done: (end: object) => void) =>
    setTimeout(done, 0, { finished: true }),
};

const phone: any = vm.createContext({
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  // About 60 frames a second, with the time given as browsers do.
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  performance,
  TextEncoder,
  HermesInternal: { hasPromise: () => true },
  RN$Bridgeless: true,
  RN$registerCallableModule() {},
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  nativeLoggingHook: console.log,
  nativeFabricUIManager: views,
  nativeModuleProxy: phoneWith({
    ...hostModules(),
    AppState: constant({ initialAppState: 'active' }),
    DeviceInfo: constant({
      Dimensions: { window: screen, screen, windowPhysicalPixels: screen, screenPhysicalPixels: screen },
    }),
    ExceptionsManager: { reportException: ({ extraData }: any) => fail(extraData.rawStack) },
    ImageLoader: { getSize: async () => (platform === 'ios' ? [screen.width, screen.height] : screen) },
    IntentAndroid: links,
    LinkingManager: links,
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeDOMCxx: views,
    NativeIdleCallbacksCxx: { requestIdleCallback: setTimeout },
    NativeMicrotasksCxx: { queueMicrotask },
    NitroModules: {
      install() {
        // Runs when the bundle calls install, by which time phone is assigned; the proxy has to
        // land on the bundle's own global object.
        phone.NitroModulesProxy = whole({ createHybridObject: () => whole({ createMMKV: whole }) });
      },
    },
    PlatformConstants: constant({ reactNativeVersion: {} }),
    SourceCode: constant({ scriptURL: pathToFileURL(bundle).href }),
  }),
  expo: {
    ...expo,
    uuidv4: randomUUID,
    modules: phoneWith({
      ExpoClipboard: { getStringAsync: async () => '' },
      ExpoFetchModule: { NativeRequest, NativeResponse },
    }),
  },
});

/** What Node has and the phones' engine lacks. */
const LACKING = `
  Array.prototype.toSorted Intl.Segmenter Iterator.prototype.filter Iterator.prototype.map Iterator.prototype.toArray
  Iterator Map.groupBy Object.groupBy Promise.try Promise.withResolvers`;

// Must run before the bundle, which may look for these features as soon as it loads.
vm.runInContext(forget(LACKING), phone);
vm.runInContext(readFileSync(bundle, 'utf8'), phone, { filename: resolve(bundle) });
phone.RN$AppRegistry.runApplication('TolveryWxApp', { rootTag: 1, initialProps: {}, fabric: true }, 1);
// The time limit of two minutes. A good start ends the process before it, so reaching it is a
// failure.
setTimeout(() => fail('The home page has no rows.'), 120_000);
