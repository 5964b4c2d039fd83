import { sessionStore } from '@common/storage/sessionStore';
import { isWeb } from '@common/style/device';
import { owner } from './owner';

/** Names the visit of the page in front by its entry in the browser's history, which stays when it is loaded anew. */
export const presentVisit = () => {
  const entry = isWeb() && window.history.state?.id;
  // An entry may go on to another page: what is open as that one is made is still the page before.
  return entry ? `${owner()}${entry}${window.location.pathname}/` : '';
};

/**
 * What was given on a page, for when a browser loads it anew: phones do so by themselves with tabs that were left. Whoever
 * opens the page again begins anew.
 */
export function keepForVisit(name: string, value: unknown, visit = presentVisit()) {
  if (visit) sessionStore.set(visit + name, JSON.stringify(value));
}

export function keptForVisit<Value>(name: string): Value | undefined {
  const visit = presentVisit();
  const kept = visit && sessionStore.get(visit + name);
  return kept ? JSON.parse(kept) : undefined;
}
