/** The stores that live as long as the app. Their order is the order of their start-up tasks within a phase. */
export class RootStore {
  // Replaced by the login store once it exists.
  readonly loginStore = { loginBackRouteName: [] as { name: string; tabBar: boolean }[] };
}
