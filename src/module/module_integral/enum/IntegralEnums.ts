/** How often something earns points. */
export enum IntegralEarnStatusEnum {
  ONCE = '1',
  UNLIMITED = '3',
}

export const IntegralEarnStatus: Record<string, string> = {
  [IntegralEarnStatusEnum.ONCE]: '一次',
  [IntegralEarnStatusEnum.UNLIMITED]: '不限',
};

/** How far an exchange is; ALL is for filters. */
export enum IntegralRecordTypeEnum {
  ALL = 0,
  TOBESHIPPED = 1,
  SHIPPED = 2,
  COMPLETED = 3,
}

export const IntegralRecordType: Record<IntegralRecordTypeEnum, string> = {
  [IntegralRecordTypeEnum.ALL]: '全部',
  [IntegralRecordTypeEnum.TOBESHIPPED]: '待发货',
  [IntegralRecordTypeEnum.SHIPPED]: '已发货',
  [IntegralRecordTypeEnum.COMPLETED]: '已完成',
};

/** `change_type` of a change: whether something came in or was spent. */
export enum ChangeTypeEnum {
  INCOME = 1,
  EXPENSE = 2,
}

/** What an item of the mall is. */
export enum ItemTypeEnum {
  COURSE = 1,
  GOODS = 2,
}
