import { useState } from 'react';
import { owner } from './owner';

const drafts = new Map<string, unknown>();

/** What the user writes about something, from the first letter on: who closes its sheet finds it there again. */
export function useDraft<Draft>(subject: string, empty: Draft) {
  const [key] = useState(() => owner() + subject);
  const [draft, setDraft] = useState(() => (drafts.get(key) as Draft | undefined) ?? empty);
  const write = (written: Draft) => {
    setDraft(written);
    if (JSON.stringify(written) === JSON.stringify(empty)) drafts.delete(key);
    else drafts.set(key, written);
  };
  return [draft, write] as const;
}

/** The school has it. What was written since then stays. */
export function dropDraft(subject: string, sent: unknown) {
  const key = owner() + subject;
  if (drafts.get(key) === sent) drafts.delete(key);
}

/** Something that was written has not been sent yet. */
export const hasDrafts = () => drafts.size > 0;
