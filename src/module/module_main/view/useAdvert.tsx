import { MainApi } from '@common/api/MainApi';
import { BannerBean } from '@common/bean/mainBeans';
import { mapRecords } from '@common/helper/load/mapRecord';
import { ADVERT_KEY } from '@common/ui/modal/modalEvents';
import { Portal } from '@common/ui/modal/Portal';
import { AdvertPopup } from '@common/view/advert/AdvertPopup';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Image } from 'react-native';
import { openBanner } from '../store/openBanner';

async function loadAdvert(isWanted: () => boolean) {
  const [advert] = mapRecords(BannerBean, await MainApi.getAdd());
  // An advert without its picture would be a dark page. Whoever has left needs the line for the next one.
  if (advert && isWanted()) await Image.prefetch(advert.banner_img);
  return advert;
}

/** Shows the popup advert a moment after the page has opened. Who leaves before sees it after the way back. */
export function useAdvert() {
  const isShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isShown.current) return;
      let isHere = true;
      const timer = setTimeout(async () => {
        const advert = await loadAdvert(() => isHere).catch(() => undefined);
        await Portal.whenClear();
        if (!isHere) return;
        isShown.current = true;
        if (!advert) return;
        const popup = <AdvertPopup imageUrl={advert.banner_img} clickImg={() => openBanner(advert)} />;
        showModal(popup, { popup: true }, ADVERT_KEY);
      }, 1000);
      return () => {
        isHere = false;
        clearTimeout(timer);
      };
    }, []),
  );
}
