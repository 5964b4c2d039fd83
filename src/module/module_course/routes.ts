declare module '@common/navigation/routes' {
  interface RouteParams {
    courseDetail: { id: number };
    packageCourseDetail: { id: number };
    classPackageDetail: { id: number };
  }
}

export {};
