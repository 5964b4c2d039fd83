import { NativeAction } from '@common/host/NativeAction';

/** Leads from the advert of the start to the main page: when its time is up, or when a link has come. */
export function linkToHome() {
  globalRouter.openHome();
  // Until it hears this, the phone may cover the app with a picture of its own.
  NativeAction.nativeLinkToAppPage();
  NativeAction.appLinkToMainSuccess();
}
