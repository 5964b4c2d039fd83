let isQuiet = false;

export const isAskedQuietly = () => isQuiet;

/** For what the app asks on its own: the user is not told what the school refuses. Counts for requests that `ask` sends at once. */
export function quietly<Reply>(ask: () => Reply): Reply {
  const wasQuiet = isQuiet;
  isQuiet = true;
  try {
    return ask();
  } finally {
    isQuiet = wasQuiet;
  }
}
