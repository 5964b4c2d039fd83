import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { type CSSProperties, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { WebPageProps } from './WebPage';

/** What a browser tells of the way through a frame's pages. */
type FrameWindow = Window & { navigation?: { canGoBack: boolean; back(): void } };

const FORMS = 'allow-forms allow-popups allow-popups-to-escape-sandbox';

export function WebPage({ title, uri, html, sendsForms, storage, onMessage, onNavigate, style, ref }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, data, origin }: MessageEvent) => {
    if (source === frame.current?.contentWindow) onMessage?.(data, origin);
  });
  // Before the page can say anything.
  useLayoutEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  /** Nothing happens on pages that don't come from the app's own address: browsers keep them apart. */
  function within<Result>(act: (page: FrameWindow) => Result) {
    try {
      return act(frame.current?.contentWindow as FrameWindow);
    } catch {
      return undefined;
    }
  }
  useImperativeHandle(ref, () => ({
    post: (message, origin = '*') => frame.current?.contentWindow?.postMessage(message, origin),
    goBack: () =>
      within(({ navigation }) => {
        if (navigation?.canGoBack) navigation.back();
        return navigation?.canGoBack;
      }) ?? false,
  }));

  return (
    <iframe
      // A frame whose page is changed would add a step to the browser's way back.
      key={html ?? uri}
      ref={frame}
      title={title}
      src={uri}
      srcDoc={html}
      // Without the app's origin, the page reaches neither its storage nor the login.
      sandbox={html === undefined ? undefined : `allow-scripts ${sendsForms ? FORMS : ''}`}
      allowFullScreen
      style={{ border: 0, ...(StyleSheet.flatten(style) as CSSProperties) }}
      onLoad={() => {
        within(({ localStorage }) => Object.assign(localStorage, storage));
        onNavigate?.();
      }}
    />
  );
}
