/*
 * Puts the shared helpers, tables, router and root store on globalThis and adds methods to
 * strings, dates and numbers, all as side effects of being imported. The imports are evaluated
 * before these assignments, so top-level code in the imported modules cannot count on the globals.
 * The store is created last, when the globals and common texts are in place.
 */
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { openLink } from '@common/helper/link/openLink';
import { checkEmpty } from '@common/helper/value/checkEmpty';
import { formatDate, formatTime, formatTimeByType } from '@common/helper/value/date';
import { formatSeconds, secondsToTime } from '@common/helper/value/duration';
import { toFixPrice } from '@common/helper/value/price';
import { addTranslations, globalI18n, itnFormat } from '@common/i18n/translations';
import { RouterManager } from '@common/navigation/RouterManager';
import { routeTo } from '@common/navigation/routeTo';
import { wrapWithBottomSafe, wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { globalImages } from '@common/res/globalImages';
import { commonTexts } from '@common/res/texts';
import { globalServer } from '@common/settings';
import { globalColors } from '@common/style/colors';
import { globalDimes, globalStyles } from '@common/style/globalStyles';
import { adapterSize, createStyle } from '@common/style/ScaledStyleSheet';
import * as dialogs from '@common/ui/modal/dialogs';
import { globalComponentManager } from '@common/view/registry/ComponentManager';
import { RootStore } from './RootStore';

/** What every page uses without importing it; typed in globals.d.ts. */
const functions = {
  ...dialogs,
  adapterSize,
  addTranslations,
  checkEmpty,
  createStyle,
  formatTime,
  formatTimeByType,
  openLink,
  routeTo,
  wrapWithBottomSafe,
  wrapWithSafe,
};

const tables = {
  globalColors,
  globalComponentManager,
  globalDimes,
  globalI18n,
  globalImages,
  globalServer,
  globalService: {},
  globalStyles,
};

/** Each function becomes a method of the values that it takes first; a date arrives as its milliseconds. */
function addMethods(prototype: object, functions: Record<string, (value: any, ...rest: any[]) => unknown>) {
  for (const [name, call] of Object.entries(functions)) {
    // An arrow function would not receive the value as `this`. valueOf gives the primitive even
    // where `this` arrives boxed.
    const value = function (this: object, ...rest: unknown[]) {
      return call(this.valueOf(), ...rest);
    };
    // Not enumerable, or every `for … in` over a value would meet them.
    Object.defineProperty(prototype, name, { value, configurable: true, writable: true });
  }
}

// sendEvent is called detached from its class, so it must not rely on `this`.
addMethods(String.prototype, {
  itn: itnFormat,
  sendEvent: EventListenerHelper.sendEvent,
  showToast: dialogs.showToast,
});
addMethods(Date.prototype, {
  format: (milliseconds, pattern = '') => formatDate(milliseconds, pattern),
  // The date is only a carrier: new Date().secondsToTime(90) passes on 90 and drops the date.
  secondsToTime: (_date, seconds) => secondsToTime(seconds),
});
addMethods(Number.prototype, {
  // The number counts seconds, whereas a date's format receives milliseconds.
  format: (seconds, pattern = 'yyyy/MM/dd') => formatTime(seconds, pattern),
  formatSeconds,
  formatTime,
  toFixPrice,
});

// For a name held by two of these objects, the later one wins.
Object.assign(globalThis, functions, tables, { globalRouter: RouterManager.getInstance() });
addTranslations(commonTexts);
globalThis.globalStore = new RootStore();
