import { useCode } from '@common/helper/load/useCode';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FragmentText } from './FragmentText';
import { isText } from './paragraphs';

export interface CommonWebComponentProps {
  /** A fragment of HTML, as the school wrote it. */
  html?: string;
  /** The address of a page to show in place of the fragment. */
  uri?: string;
  /** Transparent when empty. */
  htmlBackgroundColor?: string;
  /** Leaves the size to the content alone; `style` counts only without it. */
  showCalculatedHeight?: boolean;
  webCalculatedHeightCallBack?(height: number): void;
  /** A tap on a picture shows it on a page of its own. */
  imgIsNeedPreview?: boolean;
  /** Pictures stand in the line; else text flows around them. */
  imgIsNotFloat?: boolean;
  /** Its forms can be sent, each to a page of its own. */
  sendsForms?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What only a browser can draw takes much code, which comes with the first such text. */
const browser = { load: () => import('./Fragment') };

/** Whether a text has been awaited for so long that its mere words are better than nothing. */
function useLate(html: string, isAwaited: boolean) {
  const [late, setLate] = useState<string>();
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(setLate, 3000, html);
    return () => clearTimeout(timer);
  }, [html, isAwaited]);
  return late === html;
}

/** The school's HTML, or a page by its address. */
export function CommonWebComponent({ showCalculatedHeight, style, ...props }: CommonWebComponentProps) {
  const { uri, html = '', htmlBackgroundColor: backgroundColor, webCalculatedHeightCallBack } = props;
  const isOnlyText = !uri && isText(html);
  const { code: { WebPage, Fragment } = {}, failure } = useCode(browser, !isOnlyText);
  const isLate = useLate(html, !isOnlyText) || Boolean(failure);
  if (uri && WebPage) return <WebPage title="网页" uri={uri} style={[styles.website, style]} />;
  const look = [{ backgroundColor }, !showCalculatedHeight && style];
  if (Fragment) return <Fragment key={html} {...props} isLate={isLate} style={look} />;
  if (!isOnlyText) return <FragmentText html={html} isUnseen={!isLate} style={look} />;
  return <FragmentText html={html} style={look} onHeight={webCalculatedHeightCallBack} />;
}

const styles = StyleSheet.create({ website: { flex: 1 } });
