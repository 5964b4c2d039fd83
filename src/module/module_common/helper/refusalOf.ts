/** What the school said when it refused; nothing where the network failed. */
export const refusalOf = (failure: unknown): string | undefined => {
  const { code, msg } = (failure ?? {}) as { code?: number; msg?: string };
  return code ? msg : undefined;
};
