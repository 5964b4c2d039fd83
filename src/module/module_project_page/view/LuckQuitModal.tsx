/*
 * Shows a card with the number of chances left and two buttons: one closes the modal and goes to
 * the home page, the other just closes it.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { CampaignPicture } from './CampaignPicture';

/** Asks whoever leaves the wheel to stay. */
export function LuckQuitModal({ num }: { num: number }) {
  // Closes the modal before the route changes, so that it does not stay open over the home page.
  const quit = () => {
    closeModal();
    globalRouter.replace('home');
  };
  return (
    <CampaignPicture source={globalImages.module_Project_LuckQuitBG} style={styles.card}>
      <Text style={styles.text}>{`您还有${num}次机会`}</Text>
      <Touchable style={[styles.button, styles.left]} onPress={quit}>
        <Text style={styles.quit}>退出</Text>
      </Touchable>
      <Touchable style={[styles.button, styles.right]} onPress={() => closeModal()}>
        <Text style={styles.stay}>继续</Text>
      </Touchable>
    </CampaignPicture>
  );
}

/**
 * The sizes depend on each other: two buttons of 150 fill the width of 300, and the text line of
 * 92 plus the buttons of 48 fill the height of 140.
 */
const styles = StyleSheet.create({
  card: { width: 300, height: 140, alignSelf: 'center' },
  text: { lineHeight: 92, textAlign: 'center', fontSize: 17, color: globalColors.mainColor },
  button: { position: 'absolute', bottom: 0, width: 150, height: 48, justifyContent: 'center', alignItems: 'center' },
  left: { left: 0 },
  right: { right: 0 },
  quit: { fontSize: 16, color: globalColors.supportColor },
  stay: { fontSize: 16, color: globalColors.mainColor },
});
