import '@common/app/AppGlobals';
import { configure } from '@testing-library/react-native';

// It only ends what hangs, however busy the machine is. Whoever breaks a test waits as long to be told.
configure({ asyncUtilTimeout: 30_000 });

/** Records that last as long as one test file. */
jest.mock('@common/storage/keyValueStore', () => {
  const records = new Map<string, string>();
  return {
    keyValueStore: {
      get: (key: string) => records.get(key) ?? null,
      set: (key: string, value: string) => void records.set(key, value),
      remove: (key: string) => void records.delete(key),
      clear: () => records.clear(),
    },
  };
});

// Nothing is laid out here, and a list draws no rows before it knows its size.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = (height: number) => () => ({ x: 0, y: 0, width: 375, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(812),
    measureFirstChildLayout: size(812),
    measureItemLayout: size(600),
  };
});

// These need the phone's own code already while they load.
jest.mock('expo-video', () => ({
  createVideoPlayer: () => ({ addListener() {}, release() {} }),
  VideoView: () => null,
}));
jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() }, requestPermissionsAsync: jest.fn() }));
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    WebView({ ref, ...props }: { ref?: import('react').Ref<object> }) {
      useImperativeHandle(ref, () => ({ injectJavaScript() {} }));
      return createElement('WebView', props);
    },
  };
});

/** Forms travel by XMLHttpRequest; tests answer them through `fetch`, like every other request. */
class FormRequest {
  upload: { onprogress?(sent: object): void } = {};
  onload?(): void;
  onloadend?(): void;
  status = 0;
  responseText = '';
  private reply?: Response;
  private target = ['', ''];
  private headers: Record<string, string> = {};

  open(...target: string[]) {
    this.target = target;
  }
  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }
  getResponseHeader = (name: string) => this.reply?.headers.get(name);
  abort() {
    this.onloadend?.();
  }
  async send(body: FormData) {
    const [method, address] = this.target;
    try {
      this.reply = await fetch(address, { method, headers: this.headers, body });
      this.status = this.reply.status;
      this.responseText = await this.reply.text();
      this.onload?.();
    } catch (reason) {
      // Phones put it in place of the reply, and keep the status of one that broke off half-way.
      this.responseText = String(reason);
    }
    this.onloadend?.();
  }
}
globalThis.XMLHttpRequest = FormRequest as any;
