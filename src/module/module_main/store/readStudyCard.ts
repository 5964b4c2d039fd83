/** Study cards are sent as text: "…£card number@password£…", with the sender's mark somewhere in it. */
export function readStudyCard(text: string) {
  const parts = text.split('£');
  if (!text.includes('Pralvine') || parts.length < 3) return undefined;
  const [card, psw] = parts[parts.length - 2].split('@').map((part) => part.trim());
  return card && psw ? { card, psw } : undefined;
}
