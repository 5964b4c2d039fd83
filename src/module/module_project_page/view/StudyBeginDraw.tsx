/*
 * Places a prize grid on a campaign picture and connects it to a LuckStore. The grid offers play
 * and stop through the ref that the store holds; a press on its button starts the store after the
 * login check, and the light coming to rest is reported back with rest. Below the grid stand the
 * count from the store and two buttons, for the prizes of the user and for the rules.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { usePageStore } from '@common/helper/page/usePageStore';
import { Once } from '@common/helper/send/Once';
import { hostingApp } from '@common/host/hostingApp';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { LuckApi, type WonPrize } from '../api/LuckApi';
import { LuckStore } from '../store/LuckStore';
import { CampaignPicture, PictureButton } from './CampaignPicture';
import { LuckyGrid } from './LuckyGrid';
import { StudyBeginMyPrizesModal } from './StudyBeginMyPrizesModal';
import { StudyBeginPrizeResultModal } from './StudyBeginPrizeResultModal';
import { StudyBeginRulesModal } from './StudyBeginRulesModal';

/**
 * Serves both as a rule for the store and as the count that askForPrizes takes for not having
 * drawn yet. The text in StudyBeginRulesModal names three chances too, so they must change
 * together.
 */
const CHANCES = 3;

const rules = {
  chances: CHANCES,
  steps: 3,
  visitorStep: 3,
  // Lets the store announce a prize without knowing the modal that shows it.
  tell: (prize: WonPrize) => showModal(<StudyBeginPrizeResultModal data={prize} />),
};

/**
 * Fetches the prizes first and opens the modal with the finished list. A failed request rejects
 * and is left to the caller, which shows it.
 */
async function showMyPrice() {
  // Must be taken before the request, as it notes the page the user is on now; the check
  // afterwards keeps the modal from opening over another page.
  const isHere = notePage();
  const prizes = await LuckApi.getPriList();
  if (isHere()) showModal(<StudyBeginMyPrizesModal data={prizes} />);
}

/** A lucky draw within the page: three chances for everybody. */
export const StudyBeginDraw = observer(() => {
  const store = usePageStore(() => new LuckStore(rules));
  // Kept in state, so that presses in different renders share the same Once.
  const [loading] = useState(() => new Once());

  // Login comes first, then the count: with 3 still showing, a toast asks the user to draw and no
  // request is sent.
  const askForPrizes = () => {
    if (!hostingApp.checkLogin()) return;
    if (store.stautNum === CHANCES) return showToast('请先抽奖！');
    loading.run(showMyPrice).catch(showFailure);
  };
  return (
    <CampaignPicture source={globalImages.module_Project_StudyBegin2023_LuckyBg} name="开学抽大奖" style={styles.draw}>
      <LuckyGrid
        ref={store.lottery}
        prizes={store.prizes}
        size={adapterSize(245)}
        button={globalImages.module_Project_StudyBegin2023_LuckyBeginBtn}
        onStart={() => hostingApp.checkLogin() && store.start()}
        onEnd={() => store.rest()}
      />
      <View style={styles.foot}>
        <Text style={styles.chances}>{`我的抽奖次数:${store.stautNum}`}</Text>
        <View style={styles.buttons}>
          <PictureButton
            source={globalImages.module_Project_StudyBegin2023_LuckyMyPr}
            name="我的奖品"
            style={styles.button}
            onPress={askForPrizes}
          />
          <PictureButton
            source={globalImages.module_Project_StudyBegin2023_LuckyServe}
            name="活动规则"
            style={styles.button}
            onPress={() => showModal(<StudyBeginRulesModal />)}
          />
        </View>
      </View>
    </CampaignPicture>
  );
});

const styles = StyleSheet.create({
  draw: { marginBottom: 30, paddingTop: 137, alignItems: 'center' },
  foot: { position: 'absolute', bottom: 30, width: '100%', height: 80, flexDirection: 'row', alignItems: 'center' },
  chances: { width: '50%', textAlign: 'center', fontSize: 14, color: 'white' },
  buttons: { width: '50%', alignItems: 'center', gap: 10 },
  button: { width: 117 },
});
