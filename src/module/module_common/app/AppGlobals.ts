import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { addTranslations, globalI18n, itnFormat } from '@common/i18n/translations';
import { RouterManager } from '@common/navigation/RouterManager';
import { routeTo } from '@common/navigation/routeTo';
import { wrapWithBottomSafe, wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { adapterSize, createStyle } from '@common/style/ScaledStyleSheet';
import * as dialogs from '@common/ui/modal/dialogs';
import { RootStore } from './RootStore';

/** What every page uses without importing it; typed in globals.d.ts. */
const functions = {
  ...dialogs,
  addTranslations,
  adapterSize,
  createStyle,
  routeTo,
  wrapWithBottomSafe,
  wrapWithSafe,
};

const textMethods = {
  itn(this: string, values?: Record<string, unknown>) {
    return itnFormat(String(this), values);
  },
  sendEvent(this: string, payload?: unknown) {
    EventListenerHelper.sendEvent(String(this), payload);
  },
};

function addMethods(prototype: object, methods: Record<string, unknown>) {
  for (const [name, value] of Object.entries(methods)) {
    // Not enumerable, or every `for … in` over a value would meet them.
    Object.defineProperty(prototype, name, { value, configurable: true, writable: true });
  }
}

addMethods(String.prototype, textMethods);
Object.assign(globalThis, functions, { globalI18n, globalService: {}, globalRouter: RouterManager.getInstance() });
globalThis.globalStore = new RootStore();
