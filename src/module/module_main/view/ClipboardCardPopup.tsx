import { copyText } from '@common/host/clipboard';
import { PicturePopup } from '@common/view/advert/PicturePopup';
import { useEffect } from 'react';

const forgetCard = () => void copyText('').catch(() => undefined);

/** Shown once for each copied study card: however it closes, the clipboard is emptied. */
export function ClipboardCardPopup({ clickImg }: { clickImg(): void }) {
  useEffect(() => forgetCard, []);
  return (
    <PicturePopup
      name="兑换学习卡"
      source={globalImages.module_main_addClipboard}
      onPress={clickImg}
      onClose={() => closeModal()}
    />
  );
}
