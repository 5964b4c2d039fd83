/*
 * Lists the tutors and lets the reader narrow them to women or men. One number in state drives it
 * all: it selects the list to draw, the look of the two filter buttons and what the next press
 * does. Above the list stand the contact and recruiting buttons, two ways to the same matching
 * link, and a carousel that is passed no filter.
 */
import { settings } from '@common/settings';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { men, tutors, women } from '../store/tutors';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { clickGotoCallTip } from '../view/clickGotoCallTip';
import { TutorCarousel } from '../view/TutorCarousel';
import { TutorRow } from '../view/TutorRow';

/**
 * The position is the meaning: 0 is everyone, 1 women, 2 men. The filter buttons and their
 * pictures use the literals 1 and 2, so a reordering here must be carried over to them.
 */
const selections = [tutors, women, men];

/**
 * Recruiting shows a picture in the popup, whereas the contact button beside it runs the call tip.
 */
const clickGotoQCZMTip = () =>
  clickGotoQCTip({ source: globalImages.module_Project_202307_zmqc, name: '招募学长学姐' });
/** Leads to questions that tell who suits a student. */
const match = () => openLink(settings.TUTOR_MATCH_URL);

/** Students who passed the exam and now teach others, one to one. */
export function Project_pageScreen202308Screen() {
  // Index into selections. Starting at 0 shows everyone, with neither button selected.
  const [xjxzSel, select] = useState(0);
  // Builds the props that the two filter buttons share. It runs anew on each render and so
  // compares with the current selection. The hit area grows by 5 on every side, and as the buttons
  // stand 10 apart the two areas meet without overlapping.
  const filter = (selection: number) => ({
    'aria-selected': xjxzSel === selection,
    hitSlop: 5,
    style: styles.filter,
    // A second press on the selected button clears the filter, which is the only way back to
    // everyone as 0 has no button. With 1 selected, pressing 1 gives 0, while pressing 2 goes
    // straight to 2.
    onPress: () => select(xjxzSel === selection ? 0 : selection),
  });
  // Rows are keyed by tutor id, so a tutor who is in both the old and the new list keeps the same
  // row when the filter changes.
  return (
    <CampaignPage title="学长学姐" color="#EEF3FF">
      <CampaignPicture source={globalImages.module_Project_202307_bg1} style={styles.header}>
        <PictureButton
          source={globalImages.module_Project_202307_img1}
          name="联系学长学姐"
          style={styles.contact}
          onPress={clickGotoCallTip}
        />
        <PictureButton
          source={globalImages.module_Project_202307_img2}
          name="招募学长学姐"
          style={styles.wide}
          onPress={clickGotoQCZMTip}
        />
      </CampaignPicture>
      <Text accessibilityRole="header" style={[styles.line, styles.heading]}>
        自测推荐
      </Text>
      <PictureButton
        source={globalImages.module_Project_202307_bg2}
        name="自测：哪位学长学姐适合你"
        style={styles.wide}
        onPress={match}
      />
      <Touchable accessibilityRole="link" style={styles.match} onPress={match}>
        <CampaignPicture source={globalImages.module_Project_202307_bg3} style={styles.matchBar}>
          <Text style={[globalStyles.flex, styles.matchName]}>Tolvery匹配</Text>
          <Text style={styles.matching}>1200人正在匹配</Text>
          <CampaignPicture source={globalImages.module_Project_202307_ppBtn} style={styles.matchButton} />
        </CampaignPicture>
      </Touchable>
      <TutorCarousel />
      <View style={[styles.line, globalStyles.rowItemCenter]}>
        <Text accessibilityRole="header" style={[globalStyles.flex, styles.heading]}>
          推荐
        </Text>
        <PictureButton
          source={xjxzSel === 1 ? globalImages.module_Project_202307_xjSel : globalImages.module_Project_202307_xj}
          name="学姐"
          {...filter(1)}
        />
        <PictureButton
          source={xjxzSel === 2 ? globalImages.module_Project_202307_xzSel : globalImages.module_Project_202307_xz}
          name="学长"
          {...filter(2)}
        />
      </View>
      {selections[xjxzSel].map((tutor) => (
        <TutorRow key={tutor.id} tutor={tutor} />
      ))}
      <View style={styles.end} />
    </CampaignPage>
  );
}

/**
 * The line, wide and match styles share the width 340, which keeps the headings, the filter row
 * and the pictures on the same edges; change them together.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center', gap: 14 },
  contact: { width: 327 },
  wide: { width: 340 },
  line: { width: 340 },
  heading: { marginVertical: 12, fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  match: { width: 340, marginTop: 8 },
  matchBar: { paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center', gap: 8 },
  matchName: { fontSize: 13, fontWeight: 'bold', color: '#2A4A9C' },
  matching: { fontSize: 11, color: globalColors.contentColor },
  matchButton: { width: 70 },
  filter: { width: 40, marginLeft: 10 },
  end: { height: 20 },
});
