declare module '@common/navigation/routes' {
  interface RouteParams {
    /** Every purchase passes through here. */
    payConfirm: {
      /** The product. */
      id?: number;
      /** Its kind, a `ShopTypeEnum`. */
      type?: number;
      /** How the order comes about, a creation type of `PayApi`. */
      order_type?: number;
      /** An offer to groups, and the group to join: 0 opens a new one. */
      spell_id?: number;
      group_id?: number;
      discount_id?: number;
      vip_type?: number;
      promoter_id?: number;
      /** Sold for money on every phone. */
      isEntityGoods?: boolean;
      /** JSON text of the ordered items, where there are several. */
      shop_infos?: string;
    };
  }
}

export {};
