/*
 * Shows either the recruitment plan or the state of an application, depending on the store's
 * status. NONE and SUCCESS lead to the plan, whose button applies or invites friends; other states
 * go to ApplicationState, which gets the same store. The status is observable, so a load or an
 * application that changes it also changes the view.
 */
import { InviteSourceEnum, DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { RichText, StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { DistributeRecruitStore } from '../store/DistributeRecruitStore';
import { ApplicationState } from '../view/ApplicationState';

/** What the school offers to those who recommend it, and how far the user's application is. */
export const DistributeRecruitScreen = observer((screen: ScreenProps<'distributeRecruit'>) => {
  // Building the store has an effect of its own: a distribute_uid among the route parameters is
  // kept in the global distribute store until an application is sent.
  const store = usePageStore(() => new DistributeRecruitStore(globalRouter.getParams(screen)));
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'distributeRecruit'.itn()} />
      <LoadDataContainerView style={styles.page} onFetch={() => store.requestApi()}>
        {[Status.NONE, Status.SUCCESS].includes(store.status) ? (
          <Plan store={store} />
        ) : (
          <ApplicationState store={store} />
        )}
      </LoadDataContainerView>
    </>,
  );
});

/**
 * It is an observer itself because the screen's tracking does not reach into a child's render:
 * without it the button would miss changes of notice and isRunning. Only NONE and SUCCESS get
 * here, so the second button is for accepted users.
 */
const Plan = observer(({ store }: { store: DistributeRecruitStore }) => (
  <>
    <ScrollView style={globalStyles.flex} contentContainerStyle={styles.plan}>
      <Text accessibilityRole="header" style={styles.title}>
        {store.plan.title}
      </Text>
      <RichText nodes={store.plan.content} htmlBackgroundColor="white" />
    </ScrollView>
    {store.status === Status.NONE ? (
      <FooterButton
        title={store.applying.notice ?? '申请成为分销员'}
        isBusy={store.applying.isRunning}
        onSubmit={() => store.apply()}
      />
    ) : (
      <FooterButton
        title="邀请好友加入"
        onSubmit={() => globalRouter.push('distributeInvitePost', { source: InviteSourceEnum.INVITE_FRIEND })}
      />
    )}
  </>
));

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  plan: { padding: 15, rowGap: 15 },
  title: { fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
});
