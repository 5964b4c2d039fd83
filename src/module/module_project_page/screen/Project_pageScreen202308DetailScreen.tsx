/*
 * Shows the profile of one tutor, found through the index in the route's parameters. The tutor's
 * face, name and studies lie on the header picture, and white cards with facts and a text follow.
 * Both contact buttons run the same call tip and pass on nothing about the tutor shown. The
 * one-to-one card is likewise the same for every tutor and opens the class detail route with a
 * fixed id.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { tutorOf } from '../store/tutors';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoCallTip } from '../view/clickGotoCallTip';
import { TutorFace } from '../view/TutorFace';
import { TutorStudies } from '../view/TutorStudies';

/**
 * A white panel with its title announced as a header to screen readers. It has no press handling
 * of its own, so the card that opens a class is wrapped in a Touchable by the screen.
 */
const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * One row of a card. It is drawn whatever the value is, so an empty one leaves its label standing
 * alone.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/** One of the students who teach others. */
export function Project_pageScreen202308DetailScreen(screen: ScreenProps<'Project_pageScreen202308Detail'>) {
  // The fields of the result are read below without a null check, so tutorOf has to find a tutor
  // for whatever index a caller puts in the route.
  const tutor = tutorOf(globalRouter.getParams(screen).index);
  return (
    <CampaignPage title="学长学姐" color="#EEF3FF">
      <CampaignPicture source={globalImages.module_Project_202307_bg1} style={styles.header}>
        <TutorFace tutor={tutor} style={styles.face} badgeStyle={styles.badge} />
        <Text style={styles.name}>{tutor.name}</Text>
        <TutorStudies tutor={tutor} color="white" />
        <PictureButton
          source={globalImages.module_Project_202307_detailCon}
          name="联系TA"
          style={styles.contact}
          onPress={clickGotoCallTip}
        />
      </CampaignPicture>
      <Card title="关于TA">
        <Fact label="研究生院校" value={tutor.school} />
        <Fact label="研究生专业" value={tutor.profession} />
        <Fact label="硕士类型" value={tutor.zslx} />
        <Fact label="入学年份" value={tutor.grade} />
      </Card>
      <Card title="个人简介">
        <Text style={styles.detail}>{tutor.detail}</Text>
      </Card>
      <Touchable onPress={() => routeTo('classesDetail', { id: 316 })}>
        <Card title="1V1辅导">
          <CampaignPicture source={globalImages.module_Project_202307_detailNop} style={styles.class} />
        </Card>
      </Touchable>
      <View style={styles.end} />
      <PictureButton
        source={globalImages.module_Project_202307_detailBottom}
        name="联系TA，开始一对一辅导"
        onPress={clickGotoCallTip}
      />
    </CampaignPage>
  );
}

/**
 * A card of 333 less its padding of 16 on both sides leaves 301 for content. The fixed label of 95
 * lines up the values of all rows and leaves them 206, within which a long value wraps. The class
 * picture of 300 just fits the same space.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  face: { width: 110 },
  badge: { width: 25 },
  name: { marginTop: 4, fontSize: 18, fontWeight: 'bold', color: 'white' },
  contact: { width: 125 },
  card: { width: 333, marginTop: 12, padding: 16, borderRadius: 10, backgroundColor: 'white' },
  title: { marginBottom: 10, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  fact: { flexDirection: 'row', paddingVertical: 5 },
  label: { width: 95, fontSize: 13, color: globalColors.supportDarkColor },
  value: { flex: 1, fontSize: 13, color: globalColors.titleColor },
  detail: { fontSize: 13, lineHeight: 21, color: globalColors.contentColor },
  class: { width: 300 },
  end: { height: 20 },
});
