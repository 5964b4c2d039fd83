/*
 * Shows banners in an endless strip that moves on every two seconds while its screen has the
 * focus, and nothing if there are none.
 */
import type { BannerBean } from '@common/bean/mainBeans';
import { getWindowWidth } from '@common/style/device';
import { Banner } from '@common/ui';
import { BannerPicture } from '@feature/main/view/BannerPicture';
import { useIsFocused } from '@react-navigation/native';

/** The school's banners, as on its home page. */
export function BannerStrip({ data }: { data: BannerBean[] }) {
  const isFocused = useIsFocused();
  if (!data.length) return null;
  const width = getWindowWidth() - 36;
  // A window of 375 gives a width of 339 and a height of about 144; from about 633 on the height
  // stays at 253.
  const height = Math.min(0.424 * width, 253);
  return (
    <Banner infinite autoplay={isFocused} autoplayInterval={2000} style={{ width, height, alignSelf: 'center' }}>
      {data.map((banner, index) => (
        <BannerPicture key={index} data={banner} height={height} name={`活动 ${index + 1}/${data.length}`} />
      ))}
    </Banner>
  );
}
