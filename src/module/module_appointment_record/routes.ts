declare module '@common/navigation/routes' {
  interface RouteParams {
    appointmentRecordList: {};
  }
}

export {};
