/** Notes a failure for developers. Never the whole of it: it may carry the school's answer, and with that a secret. */
export const warn = (problem: string) => (failure: unknown) => {
  const { msg, message } = (failure ?? {}) as { msg?: string; message?: string };
  console.warn(`${problem}:`, msg ?? message);
};
