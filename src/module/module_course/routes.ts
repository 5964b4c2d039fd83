declare module '@common/navigation/routes' {
  interface RouteParams {
    courseDetail: { id: number };
    courseSearch: {};
    packageCourseDetail: { id: number };
    classPackageDetail: { id: number };
  }
}

export {};
