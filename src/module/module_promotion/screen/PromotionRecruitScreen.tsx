/*
 * Loads the user's application and shows its state until isAdmitted accepts the status; then
 * nothing is drawn below the header. The button sends nothing itself: it opens the `promotion`
 * page, whose store does the applying.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { isAdmitted } from '../bean/PromotionBean';
import { PromotionRecruitStore } from '../store/PromotionRecruitStore';
import { Application } from '../view/Application';

/**
 * Shown for every rejection in place of the reply's own refuse_reason, and cut to two lines by
 * reasonLines.
 */
const REASON = '您不符合推广员资质，请修改个人名称和头像为真实信息后再提交';

/** How far the user's application to become a promoter is. The centre takes it. */
export const PromotionRecruitScreen = observer(() => {
  // Its status stays at 0 until onLoadSuccess hands the reply to setPromotionInfo.
  const store = usePageStore(() => new PromotionRecruitStore());
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'promotionCenter'.itn()} />
      <LoadDataContainerView
        onFetch={() => store.requestApi()}
        onLoadSuccess={(reply) => store.setPromotionInfo(reply)}
      >
        {!isAdmitted(store.status) && (
          <Application
            status={store.status}
            plan={store.promotionInfo.promoter_content}
            reason={REASON}
            reasonLines={2}
            onSubmit={() => globalRouter.push('promotion')}
          />
        )}
      </LoadDataContainerView>
    </>,
  );
});
