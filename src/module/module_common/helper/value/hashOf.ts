/** A number that is hardly ever the same for two texts. */
export const hashOf = (text: string) =>
  Array.from(text).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1e12, text.length);
