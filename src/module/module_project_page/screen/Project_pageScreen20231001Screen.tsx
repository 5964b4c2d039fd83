/*
 * Shows one tall picture as the whole campaign page and lays two class buttons over it, drawn with
 * the same image but tied to classes 412 and 410.
 */
import { StyleSheet } from '@common/ui';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture } from '../view/CampaignPicture';
import { ClassPictures } from '../view/ClassPictures';

/** The last classes before the exam. */
export const Project_pageScreen20231001Screen = () => (
  <CampaignPage title="考前活动" color="#E5482D">
    <CampaignPicture source={globalImages.module_Project_20231001_bg} name="考前突破" style={styles.ground}>
      <ClassPictures
        style={styles.button}
        classes={[
          [globalImages.module_Project_20231001_btn, 412],
          [globalImages.module_Project_20231001_btn, 410],
        ]}
      />
    </CampaignPicture>
  </CampaignPage>
);

/**
 * The top padding of 794 pushes the buttons down onto their place in the picture, so it depends on
 * the artwork.
 */
const styles = StyleSheet.create({
  ground: { paddingTop: 794, overflow: 'hidden' },
  button: { width: 108, marginTop: 97.5, marginLeft: 252 },
});
