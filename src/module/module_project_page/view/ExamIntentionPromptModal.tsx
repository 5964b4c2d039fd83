/*
 * Prompts a signed-in user without exam goals to fill them in. A timer starts the question, which
 * then waits for the goals and for other modals to clear before it shows the card. What held
 * before those waits may have changed, so it is checked again after them.
 */
import { MainApi } from '@common/api/MainApi';
import { laterOnPage } from '@common/helper/page/laterOnPage';
import { notePage } from '@common/helper/page/notePage';
import { Button, StyleSheet, Text } from '@common/ui';
import { Portal } from '@common/ui/modal/Portal';
import { CampaignPicture } from './CampaignPicture';

function ExamIntentionPromptModal() {
  const choose = () => {
    closeModal();
    globalRouter.push('tagScreen');
  };
  return (
    <CampaignPicture source={globalImages.module_Project_TagTipBg} style={styles.card}>
      <Text style={styles.title}>您的备考意向还未完善</Text>
      <Text style={styles.text}>为了更好地为您服务，请及时完善哦</Text>
      <Button type="primary" size="middle" style={styles.button} onPress={choose}>
        去填写
      </Button>
    </CampaignPicture>
  );
}

async function ask() {
  const { accountStore } = globalStore;
  if (!accountStore.isLogin) return;
  const isHere = notePage();
  // A failed request gives undefined, which is no array, so only a list known to be empty leads to
  // the prompt.
  const goals = await MainApi.getTag().catch(() => undefined);
  await Portal.whenClear();
  if (Array.isArray(goals) && !goals.length && accountStore.isLogin && isHere()) {
    showModal(<ExamIntentionPromptModal />);
  }
}

/** Asks a user who has no exam goals yet for them, a moment after the page has opened. Gives what calls that off. */
export function promptForGoals() {
  // Clearing the timer helps only within the first second; once ask runs, its own last check
  // decides.
  const timer = laterOnPage(1000, ask);
  return () => clearTimeout(timer);
}

const styles = StyleSheet.create({
  card: { width: 232, height: 216, alignSelf: 'center', alignItems: 'center' },
  title: { marginTop: 92, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  text: { marginTop: 10, fontSize: 12, color: globalColors.contentColor },
  button: { width: 130, height: 30, marginTop: 20 },
});
