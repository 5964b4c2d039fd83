import { navigationRef } from '@common/navigation/navigationRef';
import { removeAlert } from './alert';
import { closeModal } from './modalEvents';

interface ModalRecord {
  routeKey: string;
  alertKeys: number[];
  modalKeys: string[];
}

/** Closes the alerts and modals that a page opened when the page leaves the stack. */
export class ModalManager {
  static modalRecords: ModalRecord[] = [];

  /** `keys`: the pages that the stack holds now. */
  static setRouteKeys(keys: string[]) {
    const left = ModalManager.modalRecords.filter(({ routeKey }) => !keys.includes(routeKey)).reverse();
    for (const { alertKeys, modalKeys } of left) {
      alertKeys.forEach(removeAlert);
      modalKeys.forEach(closeModal);
    }
    ModalManager.modalRecords = [
      ...ModalManager.modalRecords.filter((record) => !left.includes(record)),
      ...keys
        .filter((key) => !ModalManager.modalRecords.some(({ routeKey }) => routeKey === key))
        .map((routeKey) => ({ routeKey, alertKeys: [], modalKeys: [] })),
    ];
  }

  static setAlertKey(alertKey: number, routeKey = currentRouteKey()) {
    ModalManager.record(routeKey)?.alertKeys.push(alertKey);
  }

  static setModalKey(eventKey: string, routeKey = currentRouteKey()) {
    ModalManager.record(routeKey)?.modalKeys.push(eventKey);
  }

  private static record(key?: string) {
    return ModalManager.modalRecords.find(({ routeKey }) => routeKey === key);
  }
}

/** Nothing before the first page exists: what is opened then belongs to no page. */
const currentRouteKey = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
