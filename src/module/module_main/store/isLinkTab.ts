/** A tab that stands for a web address has no page: a press opens the address. */
export const isLinkTab = (name: string) => /^url\d*$/.test(name);
