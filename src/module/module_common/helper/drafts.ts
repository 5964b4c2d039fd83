const drafts = new Map<string, string>();

/** Another student may log in after a login has expired. */
const keyOf = (subject: string) => `${globalStore.accountStore.user_id}/${subject}`;

/** Sends what the user has written about something. What fails is there for the next try. */
export async function sendDraft<Reply>(subject: string, text: string, send: () => Promise<Reply>) {
  const key = keyOf(subject);
  drafts.set(key, text);
  const reply = await send();
  drafts.delete(key);
  return reply;
}

export const draftOf = (subject: string) => drafts.get(keyOf(subject));

/** Something that was written has not been sent yet. */
export const hasDrafts = () => drafts.size > 0;
