import type { RouterManager } from '../navigation/RouterManager';
import type { RootStore } from './RootStore';

type Common<File extends keyof Files> = Files[File];
interface Files {
  dialogs: typeof import('../ui/modal/dialogs');
  i18n: typeof import('../i18n/translations');
  page: typeof import('../navigation/WrapWithSafe');
  route: typeof import('../navigation/routeTo');
  style: typeof import('../style/ScaledStyleSheet');
}

/** Everything that AppGlobals installs. */
declare global {
  interface String {
    /** The text of this key, with its placeholders filled. */
    itn(values?: Record<string, unknown>): string;
    /** Sends this text as an event. */
    sendEvent(payload?: unknown): void;
  }

  var globalRouter: RouterManager;
  var globalStore: RootStore;
  var addTranslations: Common<'i18n'>['addTranslations'];
  var adapterSize: Common<'style'>['adapterSize'];
  var createStyle: Common<'style'>['createStyle'];
  var routeTo: Common<'route'>['routeTo'];
  var wrapWithBottomSafe: Common<'page'>['wrapWithBottomSafe'];
  var wrapWithSafe: Common<'page'>['wrapWithSafe'];
  var closeModal: Common<'dialogs'>['closeModal'];
  var showAlert: Common<'dialogs'>['showAlert'];
  var showBottomModal: Common<'dialogs'>['showBottomModal'];
  var showConfirm: Common<'dialogs'>['showConfirm'];
  var showFullScreenModal: Common<'dialogs'>['showFullScreenModal'];
  var showModal: Common<'dialogs'>['showModal'];
  var showNoTitleAlert: Common<'dialogs'>['showNoTitleAlert'];
  var showStudyCustomAlertView: Common<'dialogs'>['showStudyCustomAlertView'];
  var showToast: Common<'dialogs'>['showToast'];
}
