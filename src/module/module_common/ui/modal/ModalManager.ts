import { frontPage } from '@common/navigation/frontPage';

interface ModalRecord {
  routeKey: string;
  /** Each closes one alert or modal that the page has opened. */
  closings: (() => void)[];
}

/** Closes the alerts and modals that a page opened when the page leaves the stack. */
export class ModalManager {
  static modalRecords: ModalRecord[] = [];

  /** `keys`: the pages that the stack holds now. */
  static setRouteKeys(keys: string[]) {
    const left = ModalManager.modalRecords.filter(({ routeKey }) => !keys.includes(routeKey)).reverse();
    for (const { closings } of left) for (const close of closings) close();
    ModalManager.modalRecords = [
      ...ModalManager.modalRecords.filter((record) => !left.includes(record)),
      ...keys
        .filter((key) => !ModalManager.modalRecords.some(({ routeKey }) => routeKey === key))
        .map((routeKey) => ({ routeKey, closings: [] })),
    ];
  }

  static closeWithPage(close: () => void, routeKey = frontPage()) {
    ModalManager.modalRecords.find((record) => record.routeKey === routeKey)?.closings.push(close);
  }
}
