import { StyleSheet } from '@common/ui';
import { PictureButton } from './CampaignPicture';

/** Stands below what lies over a page, and closes it. */
export const CrossBelow = () => (
  <PictureButton
    source={globalImages.module_Project_lucky_close}
    name="关闭"
    style={styles.cross}
    onPress={() => closeModal()}
  />
);

const styles = StyleSheet.create({ cross: { width: 30, marginTop: 15 } });
