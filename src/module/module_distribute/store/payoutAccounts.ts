import { DistributeWithdrawAccountItemBean as Account } from '@common/distribute/distributeBeans';
import { DistributeOptionKeyEnum as Option } from '@common/distribute/distributeEnums';
import { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { mapRecords } from '@common/helper/load/mapRecord';

/** Where the money goes: to the account that the user chose since the app started, while it is there, else to the default one. */
export function payoutAccount(reply: unknown): Account | undefined {
  const accounts = mapRecords(Account, reply);
  return (
    accounts.find(({ id }) => id === globalStore.distributeStore.alipayId) ??
    accounts.findLast(({ is_default }) => is_default === YesOrNoExEnum.YES)
  );
}

export const accountName = ({ incarnate_account }: Account) => `支付宝账号(${incarnate_account.slice(-4)})`;

/** What can be done with an account; `isChosen`: the money goes there. */
export const optionsOf = ({ is_default }: Account, isChosen: boolean): Option[] => [
  ...(is_default === YesOrNoExEnum.YES ? [] : [Option.DEFAULT]),
  ...(isChosen ? [] : [Option.CHECK]),
  Option.DELETE,
  Option.CANCEL,
];
