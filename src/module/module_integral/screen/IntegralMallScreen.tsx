/*
 * Shows the mall with the user's points at the top, a bar that leads to the search, and tabs of
 * items below. The balance comes from a store of this page and the name and picture from the
 * global account store. As an observer, the screen redraws when observable values it read from
 * either of them change.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { ImageBackground, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { IntegralMallStore } from '../store/IntegralMallStore';
import { HeadButton, IntegralHeadView } from '../view/IntegralHeadView';
import { MallTabsView } from '../view/MallTabsView';

/** Where points are exchanged for courses and goods. */
export const IntegralMallScreen = observer((screen: ScreenProps<'integralMall'>) => {
  // Given as a factory, because an `IntegralMallStore` created directly here would be a new one at
  // each render.
  const store = usePageStore(() => new IntegralMallStore());
  const { avatar, nickname } = globalStore.accountStore.userInfo;
  // Without `key` in the route `defaultIndex` is undefined, and the first tab is left to
  // `MallTabsView`.
  return wrapWithSafe(
    <>
      <HeaderView title={'integralMall'.itn()} />
      <ImageBackground source={globalImages.module_integral_storeheader} style={styles.head}>
        <IntegralHeadView
          img={avatar}
          name={nickname}
          integral={store.current}
          rightView={<HeadButton text="兑换记录" onPress={() => globalRouter.push('exchangeRecord')} />}
        />
      </ImageBackground>
      <Touchable style={styles.search} onPress={() => globalRouter.push('integralSearch')}>
        <Picture source={globalImages.module_integral_search} style={styles.icon} />
        <Text style={styles.text}>搜索</Text>
      </Touchable>
      <MallTabsView defaultIndex={globalRouter.getParams(screen).key} />
    </>,
  );
});

/**
 * The search bar is 36 high and pulled up by 18, so half of it covers the picture. The radius of
 * 18 rounds its ends fully; height, margin and radius have to change together.
 */
const styles = StyleSheet.create({
  head: { height: 110, backgroundColor: globalColors.mainColor },
  // Across the lower edge of the picture.
  search: {
    height: 36,
    marginTop: -18,
    marginBottom: 8,
    marginHorizontal: 15,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    borderRadius: 18,
    backgroundColor: 'white',
    boxShadow: '0 2px 6px rgba(0,0,0,0.08)',
  },
  icon: { width: 16, height: 16 },
  text: { fontSize: 14, color: globalColors.supportColor },
});
