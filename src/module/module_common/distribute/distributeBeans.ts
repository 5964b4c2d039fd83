import { FormatTimeTypeEnum, YesOrNoExEnum } from '@common/enum/CommonEnums';
import { OrderStatusEnum, ShipStatusEnum } from '@common/enum/OrderEnums';
import { PayStatusEnum, PayTypeEnum } from '@common/enum/PayEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { formatTimeByType } from '@common/helper/value/date';
import { CommissionTypeEnum, DistributeApplyStatusEnum, DistributeCustomerStatusEnum } from './distributeEnums';

// Amounts are in fen, times in seconds since the epoch.

export class DistributeApplyResultBean {
  status = DistributeApplyStatusEnum.WAIT;
  refuse_reason = '';
}

export class DistributeRecruitPlanBean {
  title = '';
  /** HTML. */
  content = '';
}

/** What a product earns its distributor. */
export class CommissionInfoBean {
  commission = 0;
  commission_rate = 0;
  commission_type = CommissionTypeEnum.COMMISSION;
}

export class DistributeCenterBean {
  income = 0;
  yesterday_income = 0;
  /** Of the last seven days. */
  saven_days_age_income = 0;
  with_drawable = 0;
  customers_count = 0;
  self_count = 0;
  members_count = 0;
  subordinate_count = 0;
}

/** The distributor's own level. */
export class DistributeUserBean {
  nickname = '';
  avatar = '';
  level_name = '';
  commission_rate = 0;
  invite_rate = 0;
  level = 0;
}

/** A level, and what it takes to reach it. */
export class DistributeLevelBean {
  id = 0;
  level_name = '';
  commission_rate = 0;
  custom_num = 0;
  distribute_num = 0;
  invite_rate = 0;
  total_commission = 0;
  total_sale = 0;
}

export class DistributeRightsBean {
  levels: DistributeLevelBean[] = [];
  rights = new DistributeUserBean();
}

export class DistributeIncomeBean {
  income = 0;
  current_income = 0;
  self_commission = 0;
  self_count = 0;
  subordinate_commission = 0;
  subordinate_count = 0;
}

export class DistributeOrderBean {
  order_id = 0;
  order_number = '';
  order_price = 0;
  ship_price = 0;
  order_status = OrderStatusEnum.ALL;
  pay_status = PayStatusEnum.UNPAID;
  ship_status = ShipStatusEnum.UNSHIP;
  group_status = 0;
  spell_id = 0;
  items: { shop_status: number }[] = [];
  shop_type = ShopTypeEnum.OTO_CLASS;
  created_at = 0;
  pay_type = PayTypeEnum.WX;
  commission = 0;
  parent_commission = 0;
  product_name = '';
  cover_img = '';
  nickname = '';
  distributor_name = '';
}

export class DistributeCustomerBean {
  avatar = '';
  status = DistributeCustomerStatusEnum.BIND;
  /** From when to when the customer was bound. */
  updated_at = 0;
  untie_at = 0;
  mobile = '';
  recent_order_time = 0;
  distribute_member_status = DistributeCustomerStatusEnum.BIND;
  nickname = '';
  total = 0;
  total_price = 0;

  getTimeRange() {
    const date = (seconds: number) => formatTimeByType(seconds, FormatTimeTypeEnum.DATE);
    const isBound = this.status === DistributeCustomerStatusEnum.BIND;
    return `${date(this.updated_at)} ~ ${isBound ? '至今' : date(this.untie_at)}`;
  }

  /** Without the middle four digits. */
  getMobile() {
    return `${this.mobile.slice(0, 3)}****${this.mobile.slice(7)}`;
  }

  getRecentOrderTime() {
    return this.recent_order_time ? formatTimeByType(this.recent_order_time) : '-';
  }
}

/** A distributor whom the user invited. */
export class DistributeInviteItemBean {
  id = 0;
  avatar = '';
  nickname = '';
  subordinate_commission = 0;
  subordinate_count = 0;
}

/** What can be withdrawn, and what was. */
export class DistributeWithdrawBean {
  income = 0;
  /** What can be withdrawn now. */
  incarnate_income = 0;
  incarnated = 0;
  /** The first year of the withdrawal list. */
  created_at = 0;
  /** The least that can be withdrawn at once, and the day of the month from which it can. */
  min_incarnate = 0;
  incarnate_date = 0;
}

export class DistributeWithdrawItemBean {
  created_at = 0;
  amount = 0;
}

/** An Alipay account that commissions are paid to. */
export class DistributeWithdrawAccountItemBean {
  id = 0;
  type = 0;
  incarnate_account = '';
  is_default = YesOrNoExEnum.NO;
}
