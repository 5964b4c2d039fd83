export const readClipboard = () => navigator.clipboard.readText();

/** Tells whether the text is there now. */
export async function copyText(text: string) {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    // Pages without encryption have no clipboard, but browsers copy for them what is marked.
    const field = Object.assign(document.createElement('textarea'), { value: text });
    field.style.position = 'fixed';
    document.body.append(field);
    field.select();
    // Some day browsers will do without it.
    const isCopied = document.execCommand?.('copy') ?? false;
    field.remove();
    return isCopied;
  }
}
