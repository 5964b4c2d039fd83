/*
 * Loads an agreement by its id and shows it as rich text in a card, or an empty state when there
 * is no text. The card opens at a height of 350 with scrolling off. The strip over its bottom edge
 * raises it to 500, turns scrolling on and then disappears.
 */
import { MainApi } from '@common/api/MainApi';
import { Picture, RichText, StyleSheet, Touchable } from '@common/ui';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { ApplyCard } from './ApplyCard';

/** The text of an agreement. It opens in part and grows when asked. */
export function ApplyDetailView({ id }: { id: number }) {
  // Nothing sets this back to true, so the card stays unfolded until it unmounts.
  const [isShowBtn, setShowBtn] = useState(true);
  // A missing reply or body also ends up as an empty text.
  const [content, setContent] = useState('');
  return (
    <ApplyCard title="协议信息" height={isShowBtn ? 350 : 500}>
      <LoadDataContainerView
        onFetch={() => MainApi.getApplyDetail(id)}
        onLoadSuccess={(detail) => setContent(detail?.agreement_body ?? '')}
      >
        <ScrollView scrollEnabled={!isShowBtn} contentContainerStyle={styles.body}>
          {content ? <RichText nodes={content} /> : <EmptyStateView />}
        </ScrollView>
      </LoadDataContainerView>
      {isShowBtn && (
        <Touchable accessibilityLabel="展开" style={styles.more} onPress={() => setShowBtn(false)}>
          <Picture source={globalImages.module_main_applyDetailBottom} style={styles.moreIcon} />
        </Touchable>
      )}
    </ApplyCard>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, padding: 10 },
  more: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 18 },
  moreIcon: { width: '100%', height: 18 },
});
