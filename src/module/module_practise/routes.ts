declare module '@common/navigation/routes' {
  interface RouteParams {
    practise: {};
    practiseExamMine: {};
    practisePaper: {};
  }
}

export {};
