declare module '@common/navigation/routes' {
  interface RouteParams {
    studyCardList: {};
    /** A card's number and its password, which is a `secret`. */
    studyCardExchange: { card?: string; psw?: string };
  }
}

export {};
