import { Picture, StyleSheet, Text } from '@common/ui';
import { PositionHeader } from '@common/view/scroll/PositionHeader';
import { COVER_HEIGHT } from '@common/view/scroll/PositionStore';
import { ShareHeader } from '@feature/course/view/detail/ShareHeader';
import { ScrollView, View } from 'react-native';
import { samplePicture } from '../store/samplePicture';

/** The view below the cover stays at the top once the page has scrolled past it. */
export const StickHeaderScreen = () =>
  wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <ScrollView showsVerticalScrollIndicator={false} stickyHeaderIndices={[1]}>
        <Picture source={samplePicture('news/campus')} style={{ height: COVER_HEIGHT }} />
        <View />
        {Array.from({ length: 20 }, (_, i) => (
          <View key={i} style={styles.row}>
            <Text style={styles.number}>{i}</Text>
          </View>
        ))}
      </ScrollView>
      <PositionHeader>
        <ShareHeader courseId={0} opacity={0} title="课程详情" />
      </PositionHeader>
    </View>,
  );

const styles = StyleSheet.create({ row: { height: 50, backgroundColor: 'white' }, number: { color: 'red' } });
