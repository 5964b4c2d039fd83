/** What earns the discount for several courses together, and what it is. */
export enum DiscountRuleTypeEnum {
  /** So many courses: an amount off. */
  CountPrice = 1,
  /** Such an amount: an amount off. */
  AmountPrice = 2,
  /** So many courses: a share of the price. */
  CountRebate = 3,
}
