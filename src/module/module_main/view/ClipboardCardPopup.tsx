import { PicturePopup } from '@common/view/advert/PicturePopup';
import { setStringAsync } from 'expo-clipboard';

/** Shown once for each copied study card: closing it empties the clipboard. */
export function ClipboardCardPopup({ clickImg }: { clickImg(): void }) {
  const close = () => {
    setStringAsync('').catch(() => undefined);
    closeModal();
  };
  return (
    <PicturePopup name="兑换学习卡" source={globalImages.module_main_addClipboard} onPress={clickImg} onClose={close} />
  );
}
