import { useCode } from '@common/helper/useCode';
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

/** What only a browser can draw takes much code. Until it has come, texts show without their pictures. */
const browser = { load: () => import('./Fragment') };

/** The school's HTML, or a page by its address. */
export function CommonWebComponent({ showCalculatedHeight, style, ...props }: CommonWebComponentProps) {
  const { uri, html = '', htmlBackgroundColor: backgroundColor, webCalculatedHeightCallBack } = props;
  const isOnlyText = !uri && isText(html);
  const { WebPage, Fragment } = useCode(browser, !isOnlyText).code ?? {};
  if (uri && WebPage) return <WebPage title="网页" uri={uri} style={[styles.website, style]} />;
  const look = [{ backgroundColor }, !showCalculatedHeight && style];
  if (Fragment) return <Fragment key={html} {...props} style={look} />;
  return <FragmentText html={html} style={look} onHeight={isOnlyText ? webCalculatedHeightCallBack : undefined} />;
}

const styles = StyleSheet.create({ website: { flex: 1 } });
