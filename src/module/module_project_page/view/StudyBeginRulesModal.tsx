/*
 * Shows the rules as one picture, with their wording passed along as its name, and a button that
 * closes the modal.
 */
import { StyleSheet } from '@common/ui';
import { CampaignPicture, PictureButton } from './CampaignPicture';

/** How the draw works. */
export const StudyBeginRulesModal = () => (
  <CampaignPicture
    source={globalImages.module_Project_StudyBegin2023_TipBG}
    name="活动规则：每位同学共有三次抽奖机会；优惠券自动放入我的优惠券；实物奖品请在我的奖品中填写地址；奖品在开学后两周内寄出"
    style={styles.card}
  >
    <PictureButton
      source={globalImages.module_Project_StudyBegin2023_KnowrBG}
      name="我知道了"
      style={styles.button}
      onPress={() => closeModal()}
    />
  </CampaignPicture>
);

/**
 * The button is placed by its distance from the top, so it must be moved when the picture gets
 * another layout.
 */
const styles = StyleSheet.create({
  card: { width: 304, alignSelf: 'center', alignItems: 'center' },
  button: { position: 'absolute', top: 187, width: 156 },
});
