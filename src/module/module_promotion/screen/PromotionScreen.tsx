import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { usePageStore } from '@common/helper/usePageStore';
import { getStatusBarHeight } from '@common/style/device';
import { RichText, StyleSheet } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { PositionStore } from '@common/view/scroll/PositionStore';
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ScrollView, StatusBar, View } from 'react-native';
import { PromotionStore } from '../store/PromotionStore';
import { ApplicationState } from '../view/ApplicationState';
import { PromoterView } from '../view/PromoterView';

/** Where the tabs of the goods reach the header, which turns white then. */
const HEAD_HEIGHT = 500;

/** The home of a promoter, or the application to become one. */
export const PromotionScreen = observer(() => {
  const store = usePageStore(() => new PromotionStore());
  const position = usePageStore(() => Object.assign(new PositionStore(), { opacityMaxHeight: HEAD_HEIGHT }));
  const isFocused = useIsFocused();
  const isWhite = position.opacity === 1;
  const ground = { backgroundColor: isWhite ? 'white' : globalColors.mainColor };
  return wrapWithBottomSafe(
    <>
      {isFocused && !isWhite && <StatusBar barStyle="light-content" />}
      <View style={[{ height: getStatusBarHeight() }, ground]} />
      <HeaderView
        title={'promotionCenter'.itn()}
        isWhiteBack={!isWhite}
        containerStyle={ground}
        textStyle={!isWhite && styles.white}
      />
      <LoadDataContainerView
        onFetch={() => store.requestData()}
        onLoadSuccess={(reply) => store.setPromotionInfo(reply)}
      >
        {[Status.NONE, Status.SUCCESS, Status.CLEAR].includes(store.status) ? (
          <PromoterView store={store} position={position} />
        ) : (
          <Application store={store} />
        )}
      </LoadDataContainerView>
    </>,
    { isBottomSafe: true },
    false,
  );
});

const Application = observer(({ store }: { store: PromotionStore }) => {
  const { status, promotionInfo } = store;
  return (
    <View style={styles.page}>
      {status === Status.APPLY ? (
        <ScrollView style={globalStyles.flex} contentContainerStyle={styles.plan}>
          <RichText nodes={promotionInfo.promoter_content} htmlBackgroundColor="white" />
        </ScrollView>
      ) : (
        <ApplicationState status={status} reason={promotionInfo.refuse_reason} />
      )}
      {status !== Status.WAIT && <FooterButton title="申请成为推广员" onSubmit={() => store.apply()} />}
    </View>
  );
});

const styles = StyleSheet.create({
  white: { color: 'white' },
  page: { flex: 1, backgroundColor: 'white' },
  plan: { padding: 15 },
});
