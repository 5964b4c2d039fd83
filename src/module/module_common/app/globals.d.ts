import type { DurationTexts } from '../helper/value/duration';
import type { RouterManager } from '../navigation/RouterManager';
import type { RootStore } from './RootStore';

interface Common {
  colors: typeof import('../style/colors');
  date: typeof import('../helper/value/date');
  dialogs: typeof import('../ui/modal/dialogs');
  empty: typeof import('../helper/value/checkEmpty');
  i18n: typeof import('../i18n/translations');
  images: typeof import('../res/globalImages');
  link: typeof import('../helper/link/openLink');
  page: typeof import('../navigation/WrapWithSafe');
  route: typeof import('../navigation/routeTo');
  settings: typeof import('../settings');
  style: typeof import('../style/ScaledStyleSheet');
  styles: typeof import('../style/globalStyles');
  views: typeof import('../view/registry/ComponentManager');
}

/** Everything that AppGlobals installs. */
declare global {
  interface String {
    /** The text of this key, with its placeholders filled; a key that has none stands as it is. */
    itn(values?: Record<string, unknown>): string;
    /** Sends this text as an event. */
    sendEvent(payload?: unknown): void;
    /** Shows this text for a moment. */
    showToast(): void;
  }

  interface Date {
    /** 'yyyy/MM/dd hh:mm:ss' in local time; only the first of each token is replaced. */
    format(pattern?: string): string;
    /** A duration as days, hours, minutes and seconds, always all four. */
    secondsToTime(seconds?: number): string;
  }

  interface Number {
    /** These seconds of the server as a date. */
    format(pattern?: string): string;
    /** These seconds of the server as date and time. */
    formatTime(pattern?: string): string;
    /** These seconds as a duration. */
    formatSeconds(texts?: DurationTexts): string;
    /** These fen as yuan; the modes are told at `toFixPrice` in helper/value/price.ts. */
    toFixPrice(mode?: number): string | number;
  }

  var globalRouter: RouterManager;
  var globalStore: RootStore;
  var globalService: Record<string, any>;
  var globalColors: Common['colors']['globalColors'];
  var globalComponentManager: Common['views']['globalComponentManager'];
  var globalDimes: Common['styles']['globalDimes'];
  var globalI18n: Common['i18n']['globalI18n'];
  var globalImages: Common['images']['globalImages'];
  var globalServer: Common['settings']['globalServer'];
  var globalStyles: Common['styles']['globalStyles'];
  var adapterSize: Common['style']['adapterSize'];
  var addTranslations: Common['i18n']['addTranslations'];
  var checkEmpty: Common['empty']['checkEmpty'];
  var createStyle: Common['style']['createStyle'];
  var formatTime: Common['date']['formatTime'];
  var formatTimeByType: Common['date']['formatTimeByType'];
  var openLink: Common['link']['openLink'];
  var routeTo: Common['route']['routeTo'];
  var wrapWithBottomSafe: Common['page']['wrapWithBottomSafe'];
  var wrapWithSafe: Common['page']['wrapWithSafe'];
  var closeModal: Common['dialogs']['closeModal'];
  var noteModal: Common['dialogs']['noteModal'];
  var showAlert: Common['dialogs']['showAlert'];
  var showBottomModal: Common['dialogs']['showBottomModal'];
  var showConfirm: Common['dialogs']['showConfirm'];
  var showFullScreenModal: Common['dialogs']['showFullScreenModal'];
  var showModal: Common['dialogs']['showModal'];
  var showNoTitleAlert: Common['dialogs']['showNoTitleAlert'];
  var showStudyCustomAlertView: Common['dialogs']['showStudyCustomAlertView'];
  var showToast: Common['dialogs']['showToast'];
}
