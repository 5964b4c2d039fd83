/*
 * Lets a participant work through a challenge and punch in. The loaded challenge goes into the
 * store, where the tabs, the current step and the punch button all find it, so they stay in
 * agreement. Answers and sending belong to the store; this page only draws them and passes the
 * press on. The records of earlier punches are fetched apart from that, when the user asks for
 * them. Progress elsewhere makes the page load again through its refresh key.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { notePage } from '@common/helper/page/notePage';
import { usePageStore } from '@common/helper/page/usePageStore';
import { Once } from '@common/helper/send/Once';
import type { ScreenProps } from '@common/navigation/routes';
import { isIOS } from '@common/style/device';
import { StyleSheet, Text } from '@common/ui';
import { MoreView } from '@common/view/bar/MoreView';
import { TitlePopup } from '@common/view/form/TitlePopup';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ClockinApi } from '../api/ClockinApi';
import type { ClockinBean } from '../bean/ClockinBean';
import type { PunchRecord } from '../bean/clockinRecords';
import { ClockinRefreshKeys, ClockinStatusEnum, ClockinTypeEnum } from '../enum/ClockinEnums';
import { ClockinStepStore } from '../store/ClockinStepStore';
import { ClockinButton } from '../view/ClockinButton';
import { BonusCell, ClockinDetailCells } from '../view/ClockinDetailCells';
import { ClockinRecords } from '../view/ClockinRecords';
import { ClockinStepItem } from '../view/ClockinStepItem';
import { ClockinStepTabs } from '../view/ClockinStepTabs';

/** Where a participant does a challenge, step by step. */
export const ClockinStepScreen = observer((screen: ScreenProps<'clockinStep'>) => {
  const store = usePageStore(() => new ClockinStepStore(screen));
  // There may be no current step, and then nothing is drawn below the tabs.
  const { data, currentItem } = store;
  // Amounts are shown only for a paid challenge that has ended. One that is paid but still
  // running, or free, passes undefined to both cells rather than 0, so an open bonus isn't
  // mistaken for an empty one.
  const hasBonus = data.status === ClockinStatusEnum.End && data.type === ClockinTypeEnum.Fee;
  // With taps persisting when handled, a press on a button inside the scroll view works at once
  // while the keyboard is open, instead of only closing it. The punch button stands outside the
  // scroll view and so stays in reach.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={data.title} />
      <LoadDataContainerView
        refreshKeys={ClockinRefreshKeys.Progress}
        onFetch={() => ClockinApi.getClockinInfo(store.id)}
        onLoadSuccess={(challenge) => store.setBean(challenge)}
      >
        <ScrollView keyboardShouldPersistTaps="handled">
          <ClockinDetailCells data={data} showPrice={false} />
          {!isIOS() && (
            <>
              <BonusCell title="人均奖金" fen={hasBonus ? data.per_bonus : undefined} />
              <BonusCell title="我的奖金" fen={hasBonus ? data.reward : undefined} />
            </>
          )}
          <Progress data={data} />
          <ClockinStepTabs store={store} />
          {currentItem && <ClockinStepItem item={currentItem} store={store} />}
        </ScrollView>
        <PunchButton store={store} />
      </LoadDataContainerView>
    </>,
  );
});

/**
 * The total is the number of steps in the reply, not clock_num. With 5 steps and a completeCount
 * of 2 the line reads 需打卡5次，已完成2次.
 */
function Progress({ data: { id, rabbit_activity, completeCount } }: { data: ClockinBean }) {
  // Kept in state so that each draw uses the same one; a new one would know nothing of a request
  // that is under way.
  const [loading] = useState(() => new Once());
  const showRecords = async () => {
    // Taken before the request, to compare with the page that is open when the reply comes.
    const isHere = notePage();
    const records = listOf<PunchRecord>(await ClockinApi.getRecords(id));
    // A modal lies above whatever page is open, so late records are dropped once the user has
    // moved on. A failed request never gets this far and goes to showFailure.
    if (!isHere()) return;
    showModal(
      <TitlePopup
        title={'clockinRecords'.itn()}
        content={<ClockinRecords records={records} />}
        comfirmBtnText={'confirm'.itn()}
        onPress={() => closeModal()}
      />,
    );
  };
  return (
    <View style={styles.progress}>
      <Text style={styles.text}>{'clockinProgress'.itn({ length: rabbit_activity.length, completeCount })}</Text>
      <MoreView text={'clockinRecords'.itn()} onPress={() => void loading.run(showRecords).catch(showFailure)} />
    </View>
  );
}

/**
 * Separate from the page, so that a change in punching redraws only the button. The store may
 * offer no button, which leaves title and press undefined. If canPunch is false the title still
 * shows why, but a press does nothing.
 */
const PunchButton = observer(({ store }: { store: ClockinStepStore }) => (
  <ClockinButton
    title={store.button?.title}
    isBusy={store.punching.isRunning}
    onPress={store.button?.canPunch ? () => store.submit() : undefined}
  />
));

const styles = StyleSheet.create({
  progress: {
    marginTop: 10,
    height: 48,
    paddingHorizontal: 15,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    backgroundColor: 'white',
  },
  text: { fontSize: 13, color: globalColors.titleColor },
});
