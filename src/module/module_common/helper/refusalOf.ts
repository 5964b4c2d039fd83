/** What the school said when it refused; nothing where the network failed. */
export const refusalOf = (failure: unknown) => (failure as { msg?: string } | undefined)?.msg;
