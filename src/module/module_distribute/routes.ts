import type {
  DistributeApplyStatusEnum,
  InviteSourceEnum,
  ShareGoodsTypeEnum,
} from '@common/distribute/distributeEnums';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The centre of a distributor, or of a former one. */
    distribute: { status: DistributeApplyStatusEnum };
    /** The application to become one. */
    distributeRecruit: {};
    /** The poster that promotes a product, or invites a friend to recommend the school too. */
    distributeInvitePost: { id: number; dis_type: ShareGoodsTypeEnum; source: InviteSourceEnum };
    promotion: {};
    /** Recommends a product: a course is 1, goods are 2. */
    promotionNow: { goods_id: number; goods_type: number };
  }
}
