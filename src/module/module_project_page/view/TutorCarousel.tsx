import type { Picture } from '@common/res/globalImages';
import { Banner, StyleSheet, Text, Touchable } from '@common/ui';
import { outOfSight } from '@common/ui/outOfSight';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { tutorOf } from '../store/tutors';
import { CampaignPicture, PictureButton } from './CampaignPicture';
import { clickGotoCallTip } from './clickGotoCallTip';

interface TutorCardProps {
  id: number;
  content: Picture;
}

const featured: TutorCardProps[] = [
  { id: 0, content: globalImages.module_Project_202307_content1 },
  { id: 1, content: globalImages.module_Project_202307_content2 },
  { id: 4, content: globalImages.module_Project_202307_content3 },
];

function TutorCard({ id, content }: TutorCardProps) {
  const { name, school, header } = tutorOf(id);
  return (
    <View style={styles.card}>
      <Touchable onPress={() => routeTo('Project_pageScreen202308Detail', { index: id })}>
        <CampaignPicture source={globalImages.module_Project_202307_itemBG} style={styles.ground}>
          <CampaignPicture source={content} style={styles.content} />
          <View style={styles.about}>
            <CampaignPicture source={header} style={styles.face} />
            <View style={globalStyles.flex}>
              <Text style={styles.name}>{name}</Text>
              <Text numberOfLines={1} style={styles.school}>
                {school}
              </Text>
            </View>
          </View>
        </CampaignPicture>
      </Touchable>
      <PictureButton
        source={globalImages.module_Project_202307_conBtn}
        name={`联系TA：${name}`}
        style={styles.contact}
        onPress={clickGotoCallTip}
      />
    </View>
  );
}

/** Tutors who take turns in the middle, while the next and the last one wait at its sides. */
export function TutorCarousel() {
  const isFocused = useIsFocused();
  const [page, setPage] = useState(0);
  const waiting = (step: number) => (
    <View style={styles.waiting} {...outOfSight(true)}>
      <TutorCard {...featured[(page + step) % featured.length]} />
    </View>
  );
  return (
    <View style={styles.carousel}>
      {waiting(featured.length - 1)}
      <Banner infinite autoplay={isFocused} afterChange={setPage} dotStyle={styles.dot} style={styles.middle}>
        {featured.map((card) => (
          <TutorCard key={card.id} {...card} />
        ))}
      </Banner>
      {waiting(1)}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { width: '100%', marginVertical: 14, flexDirection: 'row', justifyContent: 'center', overflow: 'hidden' },
  middle: { width: 180 },
  waiting: { width: 180, transform: [{ scale: 0.9 }] },
  dot: { display: 'none' },
  card: { alignSelf: 'center', width: 175 },
  ground: { alignItems: 'center', paddingTop: 4 },
  content: { width: '95%', borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden' },
  about: {
    width: '100%',
    paddingLeft: 6,
    paddingRight: 54,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  face: { width: 30, borderRadius: 15, overflow: 'hidden' },
  name: { fontSize: 13, fontWeight: 'bold', color: globalColors.titleColor },
  school: { fontSize: 10, color: globalColors.supportDarkColor },
  contact: { position: 'absolute', right: 6, bottom: 13, width: 44.5 },
});
