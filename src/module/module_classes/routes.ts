declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `dis_type`: the kind of goods that the class is for those who share it. */
    classesDetail: { id: number; dis_type?: number };
    classesSearch: {};
  }
}

export {};
