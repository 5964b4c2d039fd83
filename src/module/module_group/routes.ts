declare module '@common/navigation/routes' {
  interface RouteParams {
    group: {};
    /** `invite_uid`: whose link led here. */
    groupDetail: { group_id: number; invite_uid?: number };
    groupIntroduce: {};
  }
}

export {};
