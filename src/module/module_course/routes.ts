declare module '@common/navigation/routes' {
  interface RouteParams {
    courseDetail: {
      id: number;
      /** Whose link or list led here. */
      promoter_id?: number;
      distribute_uid?: number;
      /** Opened to recommend the course instead of buying it. */
      fromPromotion?: boolean;
      /** Not 0: opened by a shared link, so there is no page to go back to. */
      share_source?: number;
    };
    courseSearch: {};
    packageCourseDetail: { id: number };
    classPackageDetail: { id: number };
    /** A discount for several courses bought together, this one among them. */
    discountDetail: { course_id: number; discount_id: number };
  }
}

export {};
