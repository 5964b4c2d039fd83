/*
 * Lists the payout accounts and lets the user choose one, make it the default, delete it or add
 * another. The container loads them into the store, and the rows are drawn from its `accountList`
 * and `checkedId`. A press on a row opens a sheet of options, and each but cancel acts on the
 * store; deleting asks for a code first. The first row opens the form for a new account, and the
 * refresh key lets the list be loaded again from elsewhere.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import type { DistributeWithdrawAccountItemBean } from '@common/distribute/distributeBeans';
import { DistributeOptionKeyDict, DistributeOptionKeyEnum as Option } from '@common/distribute/distributeEnums';
import { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { DistributePayChooseRefresh } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import { ActionSheet, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { DistributePayChooseStore } from '../store/DistributePayChooseStore';
import { accountName, optionsOf } from '../store/payoutAccounts';
import { askForCode } from '../view/askForCode';

/** The accounts that the user can withdraw to. */
export const DistributePayChooseScreen = observer(() => {
  const store = usePageStore(() => new DistributePayChooseStore());
  // `checkedId` and an account's `is_default` are separate marks: the tick follows the first, the
  // badge the second, and a row can bear both.
  const { accountList, checkedId } = store;

  // Builds the sheet anew on each press, from the account of that row and the choice as it stands.
  const showOptions = (account: DistributeWithdrawAccountItemBean) => {
    const { id } = account;
    // The last option must be CANCEL, because the sheet takes the last position for its cancel
    // button: of four options, index 3.
    const options = optionsOf(account, id === checkedId);
    // Has an action for every option, even those not offered for this account; the Record type
    // makes the compiler ask for one when the enum grows.
    const act: Record<Option, () => unknown> = {
      [Option.DEFAULT]: () => store.setDefault(id),
      [Option.CHECK]: () => store.choose(id),
      [Option.DELETE]: () =>
        askForCode((proof, close) => {
          // The prompt closes as soon as there is a proof and does not wait for the removal. The
          // form for a new account does it the other way round and closes after success.
          close();
          store.remove(id, proof);
        }),
      // Does nothing, but has to be here: if the sheet reports the cancel index, there must be a
      // function to call.
      [Option.CANCEL]: () => undefined,
    };
    // Labels are made from `options` in the same order, so the index that comes back finds the
    // option that was pressed. With CHECK, DELETE and CANCEL on offer, index 1 runs DELETE.
    ActionSheet.showActionSheetWithOptions(
      { options: options.map((key) => DistributeOptionKeyDict[key]), cancelButtonIndex: options.length - 1 },
      (index) => act[options[index]](),
    );
  };

  return wrapWithSafe(
    <>
      <HeaderView title={'withdrawAccount'.itn()} />
      <LoadDataContainerView
        refreshKeys={DistributePayChooseRefresh}
        onFetch={DistributeApi.getWithdrawAccountList}
        onLoadSuccess={(reply) => store.setAccountList(reply)}
      >
        <ScrollView>
          <SettingItem
            title="支付宝"
            rightText="添加"
            rightTextStyle={styles.add}
            isShowRightArrow={false}
            onPress={() => globalRouter.push('distributeAlipay')}
          />
          {accountList.map((account) => (
            <Touchable
              key={account.id}
              aria-selected={account.id === checkedId}
              style={styles.row}
              onPress={() => showOptions(account)}
            >
              <Picture source={globalImages.module_distribute_ic_choose_alipay} style={styles.sign} />
              <Text style={globalStyles.titleText}>{accountName(account)}</Text>
              {account.is_default === YesOrNoExEnum.YES && (
                <Picture
                  accessibilityLabel="默认"
                  source={globalImages.module_distribute_ic_choose_default}
                  style={styles.badge}
                />
              )}
              {account.id === checkedId && (
                <Picture source={globalImages.module_distribute_ic_choosed} style={styles.tick} />
              )}
            </Touchable>
          ))}
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
});

/**
 * The automatic margin of `tick` takes up the free space and pushes it to the right end of the
 * row, with or without a badge before it.
 */
const styles = StyleSheet.create({
  add: { fontSize: 14, color: globalColors.mainColor },
  row: {
    height: 55,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  sign: { width: 22, height: 22, marginRight: 10 },
  badge: { width: 30, height: 16, marginLeft: 8 },
  tick: { width: 16, height: 12, marginLeft: 'auto' },
});
