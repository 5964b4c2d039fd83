import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { usePageStore } from '@common/helper/usePageStore';
import { RichText, StyleSheet } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { PromotionRecruitStore } from '../store/PromotionRecruitStore';
import { ApplicationState } from '../view/ApplicationState';

const REASON = '您不符合推广员资质，请修改个人名称和头像为真实信息后再提交';

/** How far the user's application to become a promoter is. The centre takes it. */
export const PromotionRecruitScreen = observer(() => {
  const store = usePageStore(() => new PromotionRecruitStore());
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'promotionCenter'.itn()} />
      <LoadDataContainerView
        style={styles.page}
        onFetch={() => store.requestApi()}
        onLoadSuccess={(reply) => store.setPromotionInfo(reply)}
      >
        <Application store={store} />
      </LoadDataContainerView>
    </>,
  );
});

const Application = observer(({ store: { status, promotionInfo } }: { store: PromotionRecruitStore }) => {
  if ([Status.NONE, Status.SUCCESS, Status.CLEAR].includes(status)) return null;
  return (
    <>
      {status === Status.APPLY ? (
        <ScrollView style={globalStyles.flex} contentContainerStyle={styles.plan}>
          <RichText nodes={promotionInfo.promoter_content} htmlBackgroundColor="white" />
        </ScrollView>
      ) : (
        <ApplicationState status={status} reason={REASON} reasonLines={2} />
      )}
      <FooterButton title="申请成为推广员" onSubmit={() => globalRouter.push('promotion')} />
    </>
  );
});

const styles = StyleSheet.create({ page: { backgroundColor: 'white' }, plan: { padding: 15 } });
