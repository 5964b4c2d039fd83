let isQuiet = false;

export const isAskedQuietly = () => isQuiet;

/** At each press: what the user does himself is never refused in silence. */
export function speakUp() {
  isQuiet = false;
}

/** Around what a loading waits for: what it asks afterwards is as quiet, or as loud, as what it has asked before. */
export async function keepTone<Reply>(answer: Promise<Reply>): Promise<Reply> {
  const wasQuiet = isQuiet;
  try {
    return await answer;
  } finally {
    isQuiet = wasQuiet;
    // Whoever has waited for this answer has gone on by then.
    if (isQuiet) setTimeout(speakUp);
  }
}

/** For what the app asks on its own, to the last request: the user is not told what the school refuses. */
export function quietly<Reply>(ask: () => Reply): Reply {
  const wasQuiet = isQuiet;
  isQuiet = true;
  let reply: Reply;
  try {
    reply = ask();
  } finally {
    isQuiet = wasQuiet;
  }
  return reply instanceof Promise ? (keepTone(reply) as Reply) : reply;
}
