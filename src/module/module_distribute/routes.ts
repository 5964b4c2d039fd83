import type { DistributeApplyStatusEnum } from '@common/distribute/distributeEnums';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The centre of a distributor, or of a former one. */
    distribute: { status: DistributeApplyStatusEnum };
    /** The application to become one. */
    distributeRecruit: {};
    promotion: {};
    /** Recommends a product: a course is 1, goods are 2. */
    promotionNow: { goods_id: number; goods_type: number };
  }
}
