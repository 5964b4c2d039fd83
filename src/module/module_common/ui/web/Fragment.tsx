import { openLink } from '@common/helper/link/openLink';
import { record } from '@common/navigation/params';
import { routeTo } from '@common/navigation/routeTo';
import { isIOS } from '@common/style/device';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CommonWebComponentProps } from './CommonWebComponent';
import { FragmentText } from './FragmentText';
import { drawFormulas } from './formulas';
import { fragmentPage } from './fragmentPage';
import { WebPage, type WebPageRef } from './WebPage';

export { WebPage };

interface Box {
  height: number;
  marginTop: number;
}

interface FragmentProps extends CommonWebComponentProps {
  /** Its words show until the text itself does. */
  isLate: boolean;
}

/** Where a fragment stands that is so high. */
export function boxOf(html: string, height: number): Box {
  if (height >= 36) {
    const isFormulaPicture = ['kfformula', 'data:image/png;base64', 'data-latex'].every((mark) => html.includes(mark));
    return { height, marginTop: isFormulaPicture ? -18 : 0 };
  }
  return html.includes('<p') ? { height: 40, marginTop: isIOS() ? -2 : 0 } : { height, marginTop: 10 };
}

type Message =
  | { type: 'setHeight'; height: number }
  | { type: 'scrolls' }
  | { type: 'imgClick'; index: string; imgArr: string[] }
  | { type: 'link'; href: string }
  | { type: 'formulas'; formulas: string[] };

/** Of the fragments shown last: who goes back to one sees nothing jump. */
const boxes = new Map<string, Box>();

function keepBox(html: string, box: Box) {
  if (boxes.size >= 100) boxes.clear();
  boxes.set(html, box);
}

/** It hears what it cannot see: whether the page around it is covered, and how its formulas are drawn. */
const tell = (page: WebPageRef | null, message: { isCovered: boolean } | { drawings: string[] }) =>
  page?.post(JSON.stringify(message));

/** A fragment of HTML in a page of its own, as high as its content. */
export function Fragment({ html = '', isLate, style, ...props }: FragmentProps) {
  const { htmlBackgroundColor, imgIsNotFloat, imgIsNeedPreview, sendsForms, webCalculatedHeightCallBack } = props;
  const page = useRef<WebPageRef>(null);
  const [box, setBox] = useState(boxes.get(html));
  const [scrolls, setScrolls] = useState(false);
  const source = useMemo(
    () => fragmentPage(html, { htmlBackgroundColor, imgIsNotFloat, sendsForms }, boxes.get(html)?.height),
    [html, htmlBackgroundColor, imgIsNotFloat, sendsForms],
  );

  // A text without anything to press or to push is part of what it stands in, such as an answer to choose.
  const isPressable = scrolls || imgIsNeedPreview || sendsForms || /<(a|area|audio|details|video)\b/i.test(html);

  const screen = useContext(NavigationContext);
  useEffect(() => {
    const tellOn = (change: 'focus' | 'blur') =>
      screen?.addListener(change, () => tell(page.current, { isCovered: change === 'blur' }));
    const stops = [tellOn('focus'), tellOn('blur')];
    return () => stops.forEach((stop) => stop?.());
  }, [screen]);

  const receive = (text: string) => {
    const message = record<Message>().parse(text);
    switch (message?.type) {
      case 'setHeight': {
        const measured = boxOf(html, message.height);
        keepBox(html, measured);
        setBox(measured);
        // It may open on a page that is covered already.
        if (screen?.isFocused() === false) tell(page.current, { isCovered: true });
        return webCalculatedHeightCallBack?.(measured.height);
      }
      case 'scrolls':
        return setScrolls(true);
      case 'imgClick':
        if (!imgIsNeedPreview) return;
        return routeTo('bigImage', { images: message.imgArr.map((url) => ({ url })), index: Number(message.index) });
      case 'link':
        return openLink(message.href);
      case 'formulas':
        return drawFormulas(message.formulas).then((drawings) => tell(page.current, { drawings }));
    }
  };

  return (
    <View style={[style, box]}>
      {!box && <FragmentText html={html} isUnseen={!isLate} />}
      <WebPage
        ref={page}
        title="图文"
        html={source}
        sendsForms={sendsForms}
        style={[styles.page, !box && styles.measured, !isPressable && styles.still]}
        onMessage={receive}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', width: '100%', height: '100%' },
  measured: { opacity: 0 },
  still: { pointerEvents: 'none' },
});
