/*
 * Keeps a list of the modals announced by device events under one key, and draws them through
 * `ModalLayer`. An opening is appended, a closing turns `visible` off, and `afterClose` drops the
 * entry. Events are not stored, so a `ModalView` with that key must be mounted before something
 * opens. `HostedModal` adds a second way out: it hides its modal when the page or user it was
 * meant for is gone.
 */
import { isWeb } from '@common/style/device';
import { observer } from 'mobx-react-lite';
import { useEffect, useReducer, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { addKeyboardListener, removeKeyboardListener } from './keyboard';
import { ModalLayer } from './ModalLayer';
import { ModalManager } from './ModalManager';
import { type Closing, MODAL_KEY, MODAL_STYLE_KEY, type ModalOptions } from './modalEvents';

interface OpenModal extends ModalOptions {
  id: number;
  page: string;
}

const topmost = (modals: OpenModal[]) => modals.findLast(({ visible }) => visible)?.id;

/** A closed modal keeps its content while it fades out. */
const hide = (modals: OpenModal[], isClosed: (modal: OpenModal) => boolean | undefined) =>
  modals.map((modal) => (isClosed(modal) ? { ...modal, visible: false } : modal));

/**
 * An `id` closes exactly that modal. Otherwise, with 4 and 6 open on page A, 5 on page B, `newest`
 * 5 and `page` A, the filter leaves 4, which closes. With nothing left, `closed` is undefined and
 * no modal changes.
 */
function close(modals: OpenModal[], { newest, page, id }: Closing) {
  const isMeant = (modal: OpenModal) => modal.id <= newest && ['', page].includes(modal.page);
  const closed = id ?? topmost(modals.filter(isMeant));
  return hide(modals, (modal) => modal.id === closed);
}

/** Shows what `showModal` and its kin post under its key, each above the one before. */
export function ModalView({ listenerKey = MODAL_KEY }: { listenerKey?: string }) {
  const [modals, setModals] = useState<OpenModal[]>([]);

  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(listenerKey, (change: OpenModal | Closing) =>
      setModals((open) => ('newest' in change ? close(open, change) : [...open, change])),
    );
    return () => listener.remove();
  }, [listenerKey]);

  return modals.map((modal) => (
    <HostedModal
      key={modal.id}
      modal={modal}
      isOnTop={modal.id === topmost(modals)}
      onClose={() => setModals((open) => hide(open, ({ id }) => id === modal.id))}
      afterClose={() => setModals((open) => open.filter(({ id }) => id !== modal.id))}
    />
  ));
}

interface HostedModalProps {
  modal: OpenModal;
  isOnTop: boolean;
  onClose(): void;
  afterClose(): void;
}

const HostedModal = observer(({ modal, isOnTop, ...on }: HostedModalProps) => {
  const isOver = ModalManager.useIsOver(modal.page);
  // An added style wraps the known one as `[known, added]`. React Native lets later entries win,
  // so a new `bottom` replaces the last and the rest is kept.
  const [style, addStyle] = useReducer(
    (known: ModalOptions['style'], added: ModalOptions['style']) => [known, added],
    modal.style,
  );

  // Just the topmost of this list listens, so a style event leaves those below it alone.
  useEffect(() => {
    if (!isOnTop) return;
    const listener = DeviceEventEmitter.addListener(MODAL_STYLE_KEY, addStyle);
    return () => listener.remove();
  }, [isOnTop]);

  const followsKeyboard = isOnTop && modal.isListenerKeybord && !isWeb();
  useEffect(() => {
    if (!followsKeyboard) return;
    const subscriptions = addKeyboardListener((bottom) => addStyle({ bottom }));
    return () => removeKeyboardListener(subscriptions);
  }, [followsKeyboard]);

  return <ModalLayer {...modal} {...on} visible={modal.visible && !isOver} style={style} />;
});
