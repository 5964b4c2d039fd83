/*
 * Shows one announcement from the route parameters alone, without a request. The text still passes
 * through the loading view, so that an announcement with nothing in it can be handled there like a
 * record that is gone.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { RichText, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ScrollView } from 'react-native';

/** What the head teacher tells a class. */
export function MyAnnoucementDetailScreenContainer(screen: ScreenProps<'myAnnoucementDetail'>) {
  // `title || content` falls back to the content where the title is empty, so `orGone` gets an
  // empty value only if both are; an announcement with just one of them still counts as present.
  const { title = '', content = '' } = globalRouter.getParams(screen);
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'classAnnouncement'.itn()} />
      <LoadDataContainerView onFetch={() => orGone(Promise.resolve(title || content), '公告不存在')}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <RichText nodes={content} htmlBackgroundColor="white" imgIsNeedPreview />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { padding: 15 },
  title: { marginBottom: 15, fontSize: 19, lineHeight: 27, fontWeight: 'bold', color: globalColors.titleColor },
});
