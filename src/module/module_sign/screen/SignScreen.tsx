import { usePageStore } from '@common/helper/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { askAhead } from '@common/network/askAhead';
import { ImageBackground, RichText } from '@common/ui';
import { today } from '@common/view/calendar/days';
import { TitlePopup } from '@common/view/form/TitlePopup';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { HeadButton, IntegralHeadView } from '@feature/integral/view/IntegralHeadView';
import { SettingApi } from '@feature/setting/api/SettingApi';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { SignStore } from '../store/SignStore';
import { CalendarViewCom } from '../view/CalendarViewCom';
import { loadShelves, MallShelves } from '../view/MallShelves';
import { SignedOverlay } from '../view/SignedOverlay';

/** Rewards the user once a day for coming here. */
export const SignScreen = observer((screen: ScreenProps<'sign'>) => {
  const store = usePageStore(() => new SignStore());
  const { userInfo, integralData } = store;
  const container = useRef<LoadDataContainerRef>(null);
  // They are drawn only once the page has loaded.
  useEffect(() => askAhead(loadShelves), []);
  useEffect(() => {
    // Its loading signs the user in, so who waits here for midnight need not wait longer.
    const signIn = () => globalRouter.isInFront(screen) && container.current?.loadData(false);
    return reaction(today, signIn);
  }, [screen]);
  const showRules = () =>
    showModal(
      <TitlePopup
        title="签到规则"
        content={<RichText nodes={store.signRulse} htmlBackgroundColor="white" />}
        comfirmBtnText="我知道了"
        onPress={() => closeModal()}
      />,
    );
  return wrapWithSafe(
    <>
      <HeaderView title={'sign'.itn()} />
      <LoadDataContainerView
        ref={container}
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

const content = { flexGrow: 1 } as const;
const head = { backgroundColor: globalColors.mainColor };
