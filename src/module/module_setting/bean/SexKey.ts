/** The server's numbers. */
export enum SexKey {
  MAN = 0,
  WOMAN = 1,
  SECRECY = 3,
}

/**
 * Looked up by the server's number; one outside the enum, such as 2, gives undefined.
 */
export const Sex: Record<number, string> = {
  [SexKey.MAN]: '男',
  [SexKey.WOMAN]: '女',
  [SexKey.SECRECY]: '保密',
};

export const sexOptions = [SexKey.MAN, SexKey.WOMAN, SexKey.SECRECY].map((value) => ({ value, label: Sex[value] }));
