/*
 * Shows the user's own page and keeps its data fresh. Each question of personStore, and the one
 * for unread messages, gets an invisible Asking component, which puts its answer into the stores
 * by asking and reports success or failure to useRenewal. The visible parts are observers that
 * read those stores, so they redraw by themselves and need no data handed down. Without a login
 * the same layout stays, but its head and its counters lead to the login.
 */
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { SIGN_INFO_REFRESH } from '@common/event/eventNames';
import { useRenewal } from '@common/ground/useRenewal';
import { Latest } from '@common/helper/load/Latest';
import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { isIOS } from '@common/style/device';
import { ImageExt, Modal, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { AppDownloadHeader } from '@common/view/advert/AppDownloadHeader';
import { RouteFocus } from '@common/view/load/RouteFocus';
import { VipIcon } from '@common/view/vip/VipIcon';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StatusBar, View } from 'react-native';
import { type Entrance, offeredEntrances, offeredGroups } from '../store/personEntries';
import type { UserQuestion } from '../store/UserQuestion';
import { PersonItems } from '../view/PersonItems';

/** Draws nothing; asks when the page opens, whenever the user comes back, and soon again after a failure. */
function Asking({ question }: { question: UserQuestion<any> }) {
  // Made in useState so that one Latest lasts as long as the component; a new one at each render
  // would know nothing of the request before it.
  const [request] = useState(() => new Latest());
  // `loaded` is declared further down. That works as long as load is not called during the render
  // itself, so useRenewal must keep it for later.
  const load = () => {
    loaded.noteLoading();
    request.run(
      () => question.ask(),
      () => loaded.noteSuccess(),
      (failure) => loaded.noteFailure(failure, true),
    );
  };
  const loaded = useRenewal(load);
  // Lets the effect below call the current load without naming it as a dependency. Otherwise each
  // render, which makes a new load, would ask again.
  const start = useEffectEvent(load);
  // `request` never changes, so this asks once per mount and drops the request on unmount. Since
  // the components are keyed by the question's name, a question that is added later mounts its own
  // and asks at once.
  useEffect(() => {
    start();
    return () => request.drop();
  }, [request]);
  return null;
}

/** All that is the user's, and the way to log in. */
export const PersonScreen = observer(() => {
  // Used twice: as padding, so that the content starts below the status bar, and as the height of
  // the white strip that covers this area after scrolling.
  const top = useStatusBarHeight();
  // True from the first pixel on: an offset of 0 gives false, 1 gives true. The negative offsets
  // of iOS, when the page is pulled down past its top, give false too. Setting the same value
  // again draws nothing, so the frequent scroll events cost little.
  const [isScrolled, setScrolled] = useState(false);
  const { accountStore, personStore, indexStore } = globalStore;
  const { isLogin } = accountStore;
  // Signing in for the day happens on another page, which can tell of it by this event. The
  // listener must go with the page, or each new visit would add one more request per event.
  useEffect(() => {
    const listener = EventListenerHelper.addEventListener(SIGN_INFO_REFRESH, () => personStore.getSignAndIntegral());
    return () => listener.remove();
  }, []);
  return wrapWithSafe(
    <>
      <StatusBar translucent barStyle="dark-content" backgroundColor="transparent" />
      {Object.entries({ ...personStore.questions, unread: indexStore.unread }).map(([name, question]) => (
        <Asking key={name} question={question} />
      ))}
      <RouteFocus ignoreFirstFocus={false} callback={() => personStore.askForPassword()} />
      <AppDownloadHeader />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
      >
        <Picture source={globalImages.module_main_bg_person_info} style={styles.ground} />
        <View style={{ paddingTop: top }}>
          <Touchable
            accessibilityLabel="设置"
            hitSlop={10}
            style={styles.settings}
            onPress={() => accountStore.checkLogin() && globalRouter.push('setting')}
          >
            <Picture source={globalImages.module_main_ic_settings} />
          </Touchable>
          {isLogin ? <User /> : <Visitor />}
          <Entrances />
          {offeredGroups().map((group) => (
            <PersonItems key={group.name} {...group} />
          ))}
        </View>
      </ScrollView>
      {isScrolled && <View style={[styles.statusBar, { height: top }]} />}
    </>,
    false,
  );
});

/**
 * The whole row is one touch target, so a tap on the picture or on either text leads to the login.
 */
const Visitor = () => (
  <Touchable style={styles.user} onPress={() => globalStore.accountStore.goLogin()}>
    <Picture source={globalImages.module_main_ic_un_login_head} style={styles.avatar} />
    <View style={styles.names}>
      <Text style={styles.name}>登录/注册</Text>
      <Text style={styles.hint}>登录更精彩</Text>
    </View>
  </Touchable>
);

function openProfile() {
  // Just a guest on iOS gets the notice. A guest on another platform, and any other user, goes on
  // to the profile.
  if (!isIOS() || !globalStore.accountStore.isGuest) return globalRouter.push('personalInformation');
  Modal.alert('', '游客状态下,用户信息不可查看', [{ text: '确认' }]);
}

/**
 * Being an observer of its own, it redraws for a new avatar, name or sign state without the whole
 * page. Any is_sign other than 1, also one not loaded yet, reads 签到; the button opens the sign
 * page in either case.
 */
const User = observer(() => {
  const { userCenter, sign } = globalStore.personStore;
  return (
    <View style={styles.user}>
      <Touchable accessibilityLabel="个人信息" onPress={openProfile}>
        <ImageExt source={{ uri: userCenter.avatar }} style={styles.avatar} />
      </Touchable>
      <View style={styles.names}>
        <Touchable style={styles.nickname} onPress={openProfile}>
          <Text numberOfLines={1} style={styles.name}>
            {userCenter.nickname}
          </Text>
        </Touchable>
        <VipIcon touchable iconStyle={styles.vip} />
      </View>
      <Touchable style={styles.sign} onPress={() => globalRouter.push('sign')}>
        <Picture source={globalImages.module_main_ic_sign} style={styles.signIcon} />
        <Text style={styles.signText}>{sign.is_sign === 1 ? '已签到' : '签到'}</Text>
      </Touchable>
    </View>
  );
});

/**
 * Visitors see the same entrances, each with a 0. Neither count() nor open() is called for them: a
 * tap goes to the login instead, so an entrance may rely on a user being there.
 */
const Entrances = observer(() => {
  const { isLogin } = globalStore.accountStore;
  // The number of entrances also decides the lines between them: with four, each has a line on its
  // right, the last included; with five or more there is none.
  const entrances = offeredEntrances();
  const open = (entrance: Entrance) => (isLogin ? entrance.open() : globalStore.accountStore.goLogin());
  return (
    <View style={styles.entrances}>
      {entrances.map((entrance) => (
        <Touchable
          key={entrance.name}
          style={[styles.entrance, entrances.length < 5 && styles.divided]}
          onPress={() => open(entrance)}
        >
          <Text style={styles.count}>{isLogin ? entrance.count() : 0}</Text>
          <Text numberOfLines={1} style={styles.entranceName}>
            {entrance.name}
          </Text>
        </Touchable>
      ))}
    </View>
  );
});

/**
 * Built once, when the module is loaded, so globalColors must be set before this is imported, and
 * a later change of the colours does not reach these styles. The absolute parts rely on the order
 * of drawing: `ground` comes first and lies behind the content, `statusBar` comes after the
 * ScrollView and covers it.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 15 },
  // What scrolls by would make the time unreadable.
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'white' },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%' },
  settings: { alignSelf: 'flex-end', marginTop: 12, marginRight: 15 },
  user: { marginTop: 6, paddingLeft: 15, flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  names: { flex: 1, marginLeft: 12, alignItems: 'flex-start', rowGap: 6 },
  // Also before the name is known.
  nickname: { maxWidth: '100%', minHeight: 25 },
  name: { fontSize: 18, lineHeight: 25, fontWeight: 'bold', color: globalColors.titleColor },
  hint: { fontSize: 13, color: globalColors.contentColor },
  vip: { width: 20, height: 20 },
  sign: {
    height: 30,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopLeftRadius: 15,
    borderBottomLeftRadius: 15,
    backgroundColor: 'white',
  },
  signIcon: { width: 16, height: 16, marginRight: 5 },
  signText: { fontSize: 13, color: globalColors.titleColor },
  entrances: {
    marginTop: 20,
    marginHorizontal: 15,
    paddingVertical: 15,
    flexDirection: 'row',
    borderRadius: 10,
    backgroundColor: 'white',
  },
  entrance: { flex: 1, alignItems: 'center' },
  divided: { borderRightWidth: 0.5, borderColor: globalColors.splitLine },
  count: { fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  entranceName: { marginTop: 6, fontSize: 12, color: globalColors.contentColor },
});
