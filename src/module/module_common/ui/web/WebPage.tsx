import { openLink, openOtherApp } from '@common/helper/link/openLink';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { type Ref, useImperativeHandle, useReducer, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { Button } from '../Button';
import { Text } from '../Text';

export interface WebPageRef {
  /** With an `origin`, only a page that comes from there gets the message. */
  post(message: string, origin?: string): void;
  /** Leads back inside the page, and tells whether there was a way. */
  goBack(): boolean;
}

export interface WebPageProps {
  /** What screen readers call it. */
  title: string;
  /** The page's address; or `html`, a page as `sealedPage` makes it. */
  uri?: string;
  html?: string;
  /** Of `html`: what its forms are answered opens as a page of its own. */
  sendsForms?: boolean;
  /** Texts that the page finds in its storage. */
  storage?: Record<string, string>;
  /** What a page of this origin finds in `window.appMessage` as soon as it begins. */
  greeting?: { message: string; origin: string };
  onMessage?(message: string, origin: string): void;
  /** Another page shows, or the first one. */
  onNavigate?(): void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebPageRef>;
}

/** Android says "null" of a page that the app itself has written. */
const originOf = (url: string) => (URL.canParse(url) ? new URL(url).origin : url);

/** What a web view can show; pages fill their frames also with what they have made themselves. */
const isPage = (url: string) => /^(https?|about|data|blob):/i.test(url);

/** A script that gives a message to the page, if it comes from there. */
function giveTo(receiver: string, message: string, origin?: string) {
  const condition = origin === undefined || `location.origin === ${JSON.stringify(origin)}`;
  const event = `new MessageEvent('message', { data: ${JSON.stringify(message)}, bubbles: true })`;
  return `if (${condition}) ${receiver}(${event}); true`;
}

/** A page of the web inside the app's own: in the phone's web view, or in a frame of the browser. */
export function WebPage({ title, uri = '', html, storage, greeting, onMessage, onNavigate, style, ref }: WebPageProps) {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  /** A phone that needs its memory ends pages, mostly in the background. They stay white until another view shows them. */
  const [ended, countEnded] = useReducer((count: number) => count + 1, 0);
  useImperativeHandle(ref, () => ({
    post: (message, origin) => view.current?.injectJavaScript(giveTo('document.dispatchEvent', message, origin)),
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));

  const kind: WebViewProps =
    html === undefined
      ? // Only here: of a long text Android could not make a single layer, and would end the app.
        {
          source: { uri },
          allowFileAccess: true,
          androidLayerType: 'hardware',
          onShouldStartLoadWithRequest({ url }) {
            if (!isPage(url)) openOtherApp(url);
            return isPage(url);
          },
          // Android would show a link to a new window in one that nobody sees.
          onOpenWindow: ({ nativeEvent }) => openLink(nativeEvent.targetUrl),
        }
      : {
          source: { html },
          domStorageEnabled: false,
          scrollEnabled: false,
          // Nothing in it leads elsewhere.
          onShouldStartLoadWithRequest: ({ url }) => url === 'about:blank',
        };
  const greet = greeting && giveTo('window.appMessage = ', greeting.message, greeting.origin);
  const writeStorage = storage && `Object.assign(localStorage, ${JSON.stringify(storage)}); true`;
  return (
    <WebView
      {...kind}
      key={ended}
      ref={view}
      accessibilityLabel={title}
      // A page may read its storage while it loads; Android can write so early that the page before gets it.
      injectedJavaScriptBeforeContentLoaded={[greet, writeStorage].filter(Boolean).join(';')}
      injectedJavaScript={writeStorage}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, originOf(nativeEvent.url))}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        onNavigate?.();
      }}
      onContentProcessDidTerminate={countEnded}
      onRenderProcessGone={countEnded}
      renderError={() => (
        <View style={styles.failure}>
          <Text style={styles.text}>数据加载失败，请确认网络连接</Text>
          <Button onPress={() => view.current?.reload()}>重新加载</Button>
        </View>
      )}
      // The view itself hands all that is not on this list to the phone, whatever it is.
      originWhitelist={['*']}
      mixedContentMode="always"
      allowsFullscreenVideo
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      textZoom={100}
      containerStyle={style}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
  failure: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 20,
    backgroundColor: 'white',
  },
  text: { fontSize: 14, color: '#333333' },
});
