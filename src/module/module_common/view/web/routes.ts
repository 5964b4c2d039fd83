declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `jsremarkKey`: what the page finds in its storage, for the customer service's chat. */
    web: { uri: string; title?: string; jsremarkKey?: string };
  }
}

export {};
