/*
 * Loads the promoter's record and lets its status choose between PromoterView and Application. The
 * PromotionStore holds the data for both. The PositionStore links the scrolling inside
 * PromoterView with the header up here, which goes from the main colour to white.
 */
import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { usePageStore } from '@common/helper/page/usePageStore';
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { PositionStore } from '@common/view/scroll/PositionStore';
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StatusBar, View } from 'react-native';
import { isAdmitted } from '../bean/PromotionBean';
import { PromotionStore } from '../store/PromotionStore';
import { Application } from '../view/Application';
import { PromoterView } from '../view/PromoterView';

/** Where the tabs of the goods reach the header, which turns white then. */
const HEAD_HEIGHT = 500;

/** The home of a promoter, or the application to become one. */
export const PromotionScreen = observer(() => {
  // Once apply() has set the status to WAIT, the page passes no onSubmit any more, and the button
  // goes away.
  const store = usePageStore(() => new PromotionStore());
  const statusBarHeight = useStatusBarHeight();
  // HEAD_HEIGHT is only the starting value: PromoterView writes the measured height of its head
  // into the same field.
  const position = usePageStore(() =>
    Object.assign(new PositionStore(statusBarHeight), { opacityMaxHeight: HEAD_HEIGHT }),
  );
  // A page that another one covers can stay mounted. Without this check its light status bar would
  // remain in force over the page on top.
  const isFocused = useIsFocused();
  // The header switches and doesn't fade: at an opacity of 0.99 it is still coloured, with white
  // text.
  const isWhite = position.opacity === 1;
  // Shared by the strip behind the status bar and the header, so that both turn in the same
  // render.
  const ground = { backgroundColor: isWhite ? 'white' : globalColors.mainColor };
  return wrapWithBottomSafe(
    <>
      {isFocused && !isWhite && <StatusBar barStyle="light-content" />}
      <View style={[{ height: statusBarHeight }, ground]} />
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
        {isAdmitted(store.status) ? (
          <PromoterView store={store} position={position} />
        ) : (
          <Application
            status={store.status}
            plan={store.promotionInfo.promoter_content}
            reason={store.promotionInfo.refuse_reason}
            isBusy={store.applying.isRunning}
            onSubmit={store.status === Status.WAIT ? undefined : () => store.apply()}
          />
        )}
      </LoadDataContainerView>
    </>,
    { isBottomSafe: true },
    false,
  );
});

const styles = StyleSheet.create({ white: { color: 'white' } });
