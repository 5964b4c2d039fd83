/*
 * Draws one tutor as a white row: the face, the name, the studies and some tags open the detail
 * page, while a separate button shows how to reach the tutor. The last two characters of the name
 * are set apart, smaller and coloured by `sex`, so a name of four characters splits into two and
 * two. A name of two characters leaves the first part empty.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import type { StudyBean } from '../bean/StudyBean';
import { PictureButton } from './CampaignPicture';
import { clickGotoCallTip } from './clickGotoCallTip';
import { TutorFace } from './TutorFace';
import { TutorStudies } from './TutorStudies';

/**
 * A `Rank` of 0 or none gives no tag. Rank 3 with `hasFD` gives three tags, a tutor with neither
 * just the middle one. The texts serve as React keys in the row, so they must differ from each
 * other.
 */
const tagsOf = ({ Rank, hasFD }: StudyBean) => [
  ...(Rank ? [`总分排名第${Rank}`] : []),
  '经验丰富',
  ...(hasFD ? ['3年辅导讲义经验'] : []),
];

/** A tutor in the list: a press shows more of him, the button how to reach him. */
export const TutorRow = ({ tutor }: { tutor: StudyBean }) => (
  <View style={styles.row}>
    <Touchable style={styles.about} onPress={() => routeTo('Project_pageScreen202308Detail', { index: tutor.id })}>
      <TutorFace tutor={tutor} style={styles.face} badgeStyle={styles.badge} />
      <View style={styles.lines}>
        <Text style={styles.name}>
          {tutor.name.slice(0, -2)}
          <Text style={[styles.call, tutor.sex === 0 && styles.woman]}>{tutor.name.slice(-2)}</Text>
        </Text>
        <TutorStudies tutor={tutor} />
        <Text style={styles.praise}>
          <Text style={styles.share}>100%</Text>好评
        </Text>
        <View style={styles.tags}>
          {tagsOf(tutor).map((tag) => (
            <Text key={tag} style={styles.tag}>
              {tag}
            </Text>
          ))}
        </View>
      </View>
    </Touchable>
    <PictureButton
      source={globalImages.module_Project_202307_conBtn}
      name={`联系TA：${tutor.name}`}
      style={styles.contact}
      onPress={clickGotoCallTip}
    />
  </View>
);

/**
 * The button lies over the row and takes no space in it: its 60 and the 10 at its right cover 70,
 * and the right padding of 76 in `about` keeps the text 6 clear of it. Change them together.
 */
const styles = StyleSheet.create({
  row: { width: 348, marginBottom: 10, justifyContent: 'center', borderRadius: 10, backgroundColor: 'white' },
  about: {
    paddingVertical: 12,
    paddingLeft: 10,
    paddingRight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  face: { width: 58 },
  badge: { width: 15 },
  lines: { flex: 1, gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  call: { fontSize: 12, color: '#4C7DF0' },
  woman: { color: '#FF6F9C' },
  praise: { fontSize: 11, color: globalColors.supportDarkColor },
  share: { color: globalColors.mainColor },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tag: {
    paddingHorizontal: 3,
    lineHeight: 15,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 9,
    color: '#2A4A9C',
    backgroundColor: '#E3EBFF',
  },
  contact: { position: 'absolute', right: 10, width: 60 },
});
