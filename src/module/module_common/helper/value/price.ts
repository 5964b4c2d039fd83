/**
 * An amount in fen as yuan. Mode 2 and 1: text with so many decimals; 0 and -2: the number; -1: the amount is yuan
 * already, cut to two decimals. Nothing costs the number 0 in every mode.
 */
export function toFixPrice(amount: number, mode = 2): string | number {
  if (!amount) return 0;
  switch (mode) {
    case 2:
      return (amount / 100).toFixed(2);
    case 1:
      // Rounded as fen: as yuan, 10.35 is a little less than it says and would lose its half.
      return (Math.round(amount / 10) / 10).toFixed(1);
    case 0:
    case -2:
      return amount / 100;
    case -1:
      return Number(String(amount).replace(/(\.\d\d)\d+/, '$1')).toFixed(2);
    default:
      return 0;
  }
}
