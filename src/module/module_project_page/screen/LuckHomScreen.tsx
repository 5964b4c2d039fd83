/*
 * Shows the entrance to the wheel, with one button back to the home page and one that joins.
 * Joining needs a login and then takes one of two ways, depending on whether the page runs inside
 * the app.
 */
import { usePageTitle } from '@common/helper/page/usePageTitle';
import { hostingApp } from '@common/host/hostingApp';
import { StyleSheet } from '@common/ui';
import { CampaignPicture, drawGround, PictureButton } from '../view/CampaignPicture';

/** Invites to the wheel of fortune. */
export function LuckHomScreen() {
  usePageTitle('抽奖首页');
  // The leading slash in '/lucky' replaces the whole path of the current address, so the wheel is
  // found on the same host from whatever path this page has. `window` is touched only in the app's
  // branch.
  const join = () => {
    if (!hostingApp.checkLogin()) return;
    // The app opens the wheel in a web view of its own.
    if (hostingApp.isApp === 1) hostingApp.open('web', { uri: new URL('/lucky', window.location.href).href });
    else globalRouter.push('lucky');
  };
  return wrapWithSafe(
    <CampaignPicture source={globalImages.module_Project_LuckyHomeBG} style={styles.page}>
      <PictureButton
        source={globalImages.module_Project_LuckHomeBack}
        name="返回首页"
        style={styles.back}
        onPress={() => globalRouter.replace('home')}
      />
      <PictureButton
        source={globalImages.module_Project_LuckyHomeJoin}
        name="立即参与"
        style={styles.join}
        onPress={join}
      />
      <CampaignPicture source={globalImages.module_Project_LuckyHomeTip} name="登录后即可抽奖" style={styles.tip} />
    </CampaignPicture>,
    true,
    drawGround,
  );
}

/**
 * `join` has no left or right; the `alignItems: 'center'` of the page centres it although it's
 * positioned absolutely.
 */
const styles = StyleSheet.create({
  page: { flex: 1, aspectRatio: 'auto', alignItems: 'center' },
  back: { position: 'absolute', top: 15, left: 15, width: 22, height: 35 },
  join: { position: 'absolute', bottom: 100, width: 188, height: 41.5 },
  tip: { position: 'absolute', bottom: 40, left: 20, width: 131, height: 30 },
});
