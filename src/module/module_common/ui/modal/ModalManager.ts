export class ModalManager {
  static setRouteKeys(_keys: string[]) {}
}
