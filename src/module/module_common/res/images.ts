/**
 * A table from picture keys to numbers, empty at the start.
 */
export const commonImages: Record<string, number> = {};
