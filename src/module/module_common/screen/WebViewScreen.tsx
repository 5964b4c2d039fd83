import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { LoginEvent } from '@common/event/eventNames';
import { onLogin } from '@common/ground/ground';
import { isWebAddress } from '@common/helper/link/openLink';
import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { NativeAction } from '@common/host/NativeAction';
import { record } from '@common/navigation/params';
import type { ScreenProps } from '@common/navigation/routes';
import { wrapWithBottomSafe } from '@common/navigation/WrapWithSafe';
import { globalImages } from '@common/res/globalImages';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { useBackPress } from '@common/ui/modal/useBackPress';
import { WebPage, type WebPageRef } from '@common/ui/web/WebPage';
import { CoursewareButton } from '@common/view/download/CoursewareButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';

function loginMessage() {
  const { isLogin, isGuest, token, user_id, userInfo, courseCode_img, courseTitle } = globalStore.accountStore;
  const param = JSON.stringify({ isLogin, isGuest, token, user_id, userInfo, courseCode_img, courseTitle });
  return JSON.stringify({ type: 'chackLoginAction', param, UA: 'tvry' });
}

/** Schools also write what is no address, such as "http://" alone. */
function read(address: string, base?: string) {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}

const originOf = (address: string) => (isWebAddress(address) ? read(address)?.origin : undefined);

/** A web page inside the app. The school's own pages are told who is logged in, and may open the app's pages. */
export const WebViewScreen = observer((screen: ScreenProps<'web'>) => {
  const params = globalRouter.getParams(screen);
  const { uri, jsremarkKey, needDownload } = params;
  const page = useRef<WebPageRef>(null);
  const schoolOrigin = originOf(NativeAction.getBaseH5Url());

  const tellLogin = () => {
    if (schoolOrigin) page.current?.post(loginMessage(), schoolOrigin);
  };
  const tellNewLogin = useEffectEvent(tellLogin);
  useEffect(() => {
    const login = EventListenerHelper.addEventListener(LoginEvent.HomeLoginSuccess, () => tellNewLogin());
    // The school may give the same token again, which the page would take for the old one.
    const stop = onLogin(() => globalStore.accountStore.isLogin || tellNewLogin());
    return () => {
      login.remove();
      stop();
    };
  }, []);

  const goBack = () => {
    if (!page.current?.goBack()) globalRouter.goBack();
  };
  useBackPress(true, goBack);

  const receive = (message: string, origin: string) => {
    const { type, param } = record<{ type?: string; param?: object }>().parse(message) ?? {};
    if (origin === schoolOrigin && type) globalRouter.open(type, param);
  };

  // The chat of the demo school has no address of its own.
  const address = (uri && read(uri, NativeAction.getBaseUrl())?.href) || '';
  const more = (
    <Touchable accessibilityLabel="在浏览器中打开" hitSlop={10} onPress={() => NativeAction.gotoWeb(address)}>
      <Picture source={globalImages.module_study_course_more_icon} style={styles.more} />
    </Touchable>
  );
  return wrapWithBottomSafe(
    <>
      <HeaderView onBack={goBack} rightView={more} />
      {isWebAddress(address) ? (
        <>
          <WebPage
            ref={page}
            title="网页"
            uri={address}
            storage={jsremarkKey ? { [StorageKeyConstant.CHAT_VISITOR]: jsremarkKey } : undefined}
            // An iPhone tells of a step when the page has long asked the school for its user's records.
            greeting={schoolOrigin ? { message: loginMessage(), origin: schoolOrigin } : undefined}
            onMessage={receive}
            onNavigate={tellLogin}
            style={globalStyles.flex}
          />
          {needDownload && <CoursewareButton {...params} uri={address} />}
        </>
      ) : (
        <EmptyStateView emptyText="网页地址有误" />
      )}
    </>,
  );
});

const styles = StyleSheet.create({ more: { width: 23, height: 23, marginRight: 15 } });
