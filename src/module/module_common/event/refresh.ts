import { type EventHandle, EventListenerHelper } from './EventListenerHelper';

export type RefreshKeys = string | string[];

/**
 * Lists and pages read the payload of a refresh event in opposite ways, so send it by the name of who listens:
 * the lists under this key load again, with their rows left standing if asked.
 */
export const refreshList = (key: string, keepRows = false) => EventListenerHelper.sendEvent(key, keepRows);

/** The pages under this key load again, with their content left standing if asked. */
export const refreshPage = (key: string, keepContent = false) => EventListenerHelper.sendEvent(key, !keepContent);

/** Lets a view hear refresh events while it is mounted. */
export class RefreshListenerDelegate {
  private listeners: EventHandle[] = [];

  registerListeners(names: RefreshKeys = [], callback: (payload?: boolean) => void) {
    for (const name of [names].flat()) this.listeners.push(EventListenerHelper.addEventListener(name, callback));
  }

  unRegisterListeners() {
    for (const listener of this.listeners) listener.remove();
    this.listeners = [];
  }
}
