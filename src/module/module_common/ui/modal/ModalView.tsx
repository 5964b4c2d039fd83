import { isWeb } from '@common/style/device';
import { useEffect, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { addKeyboardListener, removeKeyboardListener } from './keyboard';
import { ModalLayer } from './ModalLayer';
import { MODAL_KEY, MODAL_STYLE_KEY, type ModalOptions } from './modalEvents';

type Change = (options: ModalOptions) => ModalOptions;

/** A hidden modal keeps its content while it fades out. */
const hide: Change = (options) => ({ ...options, visible: false });
const addStyle =
  (style: ModalOptions['style']): Change =>
  (options) => ({ ...options, style: [options.style, style] });

/** Shows what `showModal` and its kin post under its key, one modal at a time. */
export function ModalView({ listenerKey = MODAL_KEY }: { listenerKey?: string }) {
  const [options, setOptions] = useState<ModalOptions>({ visible: false });

  useEffect(() => {
    const subscriptions = [
      DeviceEventEmitter.addListener(listenerKey, (next: ModalOptions) => setOptions(next.visible ? next : hide)),
      DeviceEventEmitter.addListener(MODAL_STYLE_KEY, (style) => setOptions(addStyle(style))),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [listenerKey]);

  const followsKeyboard = Boolean(options.visible && options.isListenerKeybord) && !isWeb();
  useEffect(() => {
    if (!followsKeyboard) return;
    const subscriptions = addKeyboardListener((bottom) => setOptions(addStyle({ bottom })));
    return () => removeKeyboardListener(subscriptions);
  }, [followsKeyboard]);

  return <ModalLayer {...options} onClose={() => setOptions(hide)} />;
}
