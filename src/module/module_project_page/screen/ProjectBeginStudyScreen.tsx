/*
 * Draws a term-start campaign as one column of pictures, where pressing a picture is the only way
 * onward. Class pictures open a detail page by id, and the three advice pictures open customer
 * service through one shared function. It keeps no state.
 */
import { hostingApp } from '@common/host/hostingApp';
import { StyleSheet } from '@common/ui';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { classCard } from '../bean/cards';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';

/**
 * The id is also the React key, so a class may be listed only once.
 */
const classes = [
  classCard(globalImages.module_Project_BeginC1, '数学领学班', 173),
  classCard(globalImages.module_Project_BeginC2, '英语领学班', 170),
  classCard(globalImages.module_Project_BeginC3, '数学一三题名班', 165),
  classCard(globalImages.module_Project_BeginC4, '数学二题名班', 166),
  classCard(globalImages.module_Project_BeginC5, '英语一题名班', 168),
  classCard(globalImages.module_Project_BeginC6, '英语二题名班', 169),
];

/**
 * All three advice buttons pass this same entry label, so it does not tell them apart.
 */
const server = () => CustomerServiceHelper.open({ 访问入口: '开学季专题' });

/** The start of a term: classes, and the customer service for all who cannot decide. */
export function ProjectBeginStudyScreen() {
  return (
    <CampaignPage header={null} color="#2F6FDB">
      <CampaignPicture source={globalImages.module_Project_BeginH1} name="开学季" />
      <PictureButton source={globalImages.module_Project_BeginH2} name="咨询学习规划" onPress={server} />
      <PictureButton source={globalImages.module_Project_BeginH3} name="咨询选课" onPress={server} />
      {classes.map(({ img, classTitle, classid }) => (
        <PictureButton
          key={classid}
          source={img}
          name={classTitle}
          style={styles.class}
          // Inside the app these numbers lead to its courses.
          onPress={() => hostingApp.open(hostingApp.isApp === 1 ? 'courseDetail' : 'classesDetail', { id: classid })}
        />
      ))}
      <PictureButton source={globalImages.module_Project_BeginH4} name="联系客服" onPress={server} />
    </CampaignPage>
  );
}

/**
 * React Native margins do not collapse, so neighbouring cards stand 10 + 10 = 20 apart.
 */
const styles = StyleSheet.create({ class: { width: 355, marginVertical: 10 } });
