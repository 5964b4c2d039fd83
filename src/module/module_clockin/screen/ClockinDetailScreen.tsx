/*
 * Shows one challenge with its rules, and below them a button that depends on how things stand.
 * The page fetches by the store's id, setBean puts the reply into the store, and the cells and the
 * button read it from there. Either refresh key makes the page load again, which brings the button
 * up to date after joining or paying. Whoever came by a shared link also gets a BackView.
 */
import { COURSEDETAILKEY } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { RichText, StyleSheet } from '@common/ui';
import { BackView } from '@common/view/bar/BackView';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ShareIcon } from '@common/view/share/ShareButton';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { ClockinApi } from '../api/ClockinApi';
import { ClockinRefreshKeys } from '../enum/ClockinEnums';
import { ClockinDetailStore } from '../store/ClockinDetailStore';
import { detailButton } from '../store/detailButton';
import { ClockinButton } from '../view/ClockinButton';
import { ClockinCell, ClockinDetailCells } from '../view/ClockinDetailCells';

/** A challenge: its rules, and the way to take part. */
export const ClockinDetailScreen = observer((screen: ScreenProps<'clockinDetail'>) => {
  const store = usePageStore(() => new ClockinDetailStore(screen));
  const { data } = store;
  return wrapWithBottomSafe(
    <>
      <HeaderView title={data.title} rightView={<ShareIcon onPress={() => store.handleClockShare()} />} />
      <LoadDataContainerView
        // What was paid for is told to all products.
        refreshKeys={[ClockinRefreshKeys.Progress, COURSEDETAILKEY]}
        onFetch={() => orGone(ClockinApi.getClockinDetail(store.id), '活动不存在')}
        onLoadSuccess={(reply) => store.setBean(reply)}
      >
        <ScrollView>
          <ClockinDetailCells data={data} />
          <ClockinCell title="活动规则" />
          <View style={styles.rule}>
            <RichText imgIsNeedPreview nodes={data.rule} htmlBackgroundColor="white" />
          </View>
        </ScrollView>
        {Boolean(globalRouter.getParams(screen).share_source) && <BackView />}
        <DetailButton store={store} />
      </LoadDataContainerView>
    </>,
  );
});

/**
 * An observer of its own, so that a change in joining redraws the button and not the rules with
 * their rich text.
 */
const DetailButton = observer(({ store }: { store: ClockinDetailStore }) => {
  const button = detailButton(store.data);
  // Some states of a challenge have no button at all, which differs from a grey one.
  if (!button) return null;
  const { title, action } = button;
  // A notice takes the place of the title while there is one. Only null or undefined falls back to
  // the title; an empty notice would be shown as it is.
  const { isRunning, notice } = store.joining;
  // The action is the name of a store method, and calling it on the store keeps its this. Without
  // an action the press is undefined and the button grey, so its title merely informs.
  const press = action && (() => store[action]());
  return <ClockinButton title={notice ?? title} isGrey={!action} isBusy={isRunning} onPress={press} />;
});

const styles = StyleSheet.create({ rule: { paddingHorizontal: 15, paddingBottom: 15, backgroundColor: 'white' } });
