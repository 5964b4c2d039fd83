/*
 * Shows the user with their points, the calendar of a month and some of the mall's goods, while a
 * SignStore does the signing in. The store starts that in its constructor, apart from the
 * container's load, which fetches the user and the balance. Calendar and congratulation read
 * observable state, so they follow the sign-in whenever it finishes, and turning the month goes
 * back through the store.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { askAhead } from '@common/network/askAhead';
import { quietly } from '@common/network/quietly';
import { ImageBackground, RichText } from '@common/ui';
import { today } from '@common/view/calendar/days';
import { TitlePopup } from '@common/view/form/TitlePopup';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { HeadButton, IntegralHeadView } from '@feature/integral/view/IntegralHeadView';
import { SettingApi } from '@feature/setting/api/SettingApi';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { SignStore } from '../store/SignStore';
import { CalendarViewCom } from '../view/CalendarViewCom';
import { loadShelves, MallShelves } from '../view/MallShelves';
import { SignedOverlay } from '../view/SignedOverlay';

/** Rewards the user once a day for coming here. */
export const SignScreen = observer((screen: ScreenProps<'sign'>) => {
  const store = usePageStore(() => new SignStore());
  const { userInfo, integralData } = store;
  // They are drawn only once the page has loaded.
  useEffect(() => askAhead(loadShelves), []);
  useEffect(() => {
    // Other pages load a while after midnight. But who waits for it here wants to be signed in.
    const signIn = () => globalRouter.isInFront(screen) && quietly(() => store.renew());
    // A reaction does not run at the start, only when today changes, so it does not repeat what
    // the constructor has begun. The disposer it returns becomes the effect's cleanup, which ends
    // the watch when the page goes.
    return reaction(today, signIn);
  }, [screen, store]);
  // The popup gets the rules as they stand at the press: an empty text until isSign has been
  // answered, or if the answer holds none.
  const showRules = () =>
    showModal(
      <TitlePopup
        title="签到规则"
        content={<RichText nodes={store.signRulse} htmlBackgroundColor="white" />}
        comfirmBtnText="我知道了"
        onPress={() => closeModal()}
      />,
    );
  // The load waits for both replies and fails if either does. loadIntegral stores the balance
  // itself, so only the user is taken from the pair.
  return wrapWithSafe(
    <>
      <HeaderView title={'sign'.itn()} />
      <LoadDataContainerView
        onFetch={() => Promise.all([SettingApi.getUserInfo(), store.loadIntegral()])}
        onLoadSuccess={([user]) => store.setUserInfo(user)}
      >
        <ScrollView contentContainerStyle={content}>
          <ImageBackground source={globalImages.module_sign_bg_img} style={head}>
            <IntegralHeadView
              img={userInfo.avatar}
              name={userInfo.nickname}
              integral={integralData.current}
              rightView={<HeadButton text="签到规则" onPress={showRules} />}
            />
          </ImageBackground>
          <CalendarViewCom
            month={store.month}
            signData={store.currentMonthSigned}
            onMonthChange={(month) => store.turnTo(month)}
          />
          <MallShelves />
        </ScrollView>
        <SignedOverlay store={store} />
      </LoadDataContainerView>
    </>,
  );
});

/**
 * Short content fills the height of the view, and longer content still scrolls.
 */
const content = { flexGrow: 1 } as const;
const head = { backgroundColor: globalColors.mainColor };
