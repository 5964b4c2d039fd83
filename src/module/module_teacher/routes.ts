declare module '@common/navigation/routes' {
  interface RouteParams {
    teacherDetail: { id: number };
  }
}

export {};
