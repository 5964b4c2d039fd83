// The phone's keyboard in the preview: it covers the lower part of the page while a field has the focus, and tells of
// it in the words of that platform.
globalThis.phoneKeyboard = ({ platform, insets, send }) => {
  const isAndroid = platform === 'android';
  // iPhones count their lower edge in, Android does not.
  const height = isAndroid ? 260 : 336;
  const covered = isAndroid ? height + insets.bottom : height;
  const box = document.createElement('div');
  box.id = 'phone-keyboard';
  box.style.cssText = `
    position: fixed; right: 0; bottom: 0; left: 0; z-index: 9998; box-sizing: border-box; height: ${covered}px;
    padding: 6px; background: #d1d4da; text-align: right; touch-action: none;`;
  box.innerHTML = '<button tabindex="-1" style="border: 0; border-radius: 6px; padding: 8px 12px">收起键盘</button>';
  // A press on it takes the focus from no field.
  box.onmousedown = (event) => event.preventDefault();
  box.firstChild.onclick = () => document.activeElement.blur();

  const isField = (element) =>
    element.matches('textarea, input:not([type=checkbox], [type=radio], [type=file])') && !element.readOnly;

  function tell(state, endCoordinates) {
    if (!isAndroid) send(`keyboardWill${state}`, { endCoordinates, duration: 250, easing: 'keyboard' });
    send(`keyboardDid${state}`, { endCoordinates, duration: isAndroid ? 0 : 250, easing: 'keyboard' });
    if (isAndroid) send('KeyBordHeightChange', { height: endCoordinates.height * devicePixelRatio });
  }

  function follow() {
    const isWanted = isField(document.activeElement);
    if (isWanted === box.isConnected) return;
    const place = { screenX: 0, width: innerWidth };
    if (isWanted) {
      document.body.append(box);
      globalThis.nativeHost.keyboard = { ...place, screenY: innerHeight - covered, height };
      tell('Show', globalThis.nativeHost.keyboard);
    } else {
      box.remove();
      globalThis.nativeHost.keyboard = undefined;
      tell('Hide', { ...place, screenY: innerHeight, height: 0 });
    }
  }
  // A moment later: a press must still find what it meant where it was.
  for (const change of ['focusin', 'focusout']) document.addEventListener(change, () => setTimeout(follow, 200));

  /** For Android's back button, which first of all closes the keyboard. */
  return () => {
    if (!box.isConnected) return false;
    document.activeElement.blur();
    return true;
  };
};
