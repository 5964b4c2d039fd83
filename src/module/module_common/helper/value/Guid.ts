const DIGITS = 32;
const SEPARATORS = /[{}()-]/g;

/** An identifier of 32 hexadecimal digits; a text that holds none gives 32 zeros. */
export class Guid {
  static readonly Empty = new Guid();

  private readonly digits: string;

  constructor(text = '') {
    const digits = text.replace(SEPARATORS, '');
    this.digits = /^[\da-f]{32}$/i.test(digits) ? digits : '0'.repeat(DIGITS);
  }

  static NewGuid() {
    const digit = () => Math.floor(Math.random() * 16).toString(16);
    return new Guid(Array.from({ length: DIGITS }, digit).join('').toUpperCase());
  }

  /** N: digits only; D: grouped by dashes; B: in braces; P: in parentheses. */
  ToString(format: 'N' | 'D' | 'B' | 'P' = 'D'): string {
    const grouped = this.digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
    return { N: this.digits, D: grouped, B: `{${grouped}}`, P: `(${grouped})` }[format] ?? grouped;
  }

  Equals(other: unknown): boolean {
    return other instanceof Guid && other.ToString() === this.ToString();
  }
}
