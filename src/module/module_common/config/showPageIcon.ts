/** Shows the school's own icon in the browser's tab. */
export function showPageIcon(address: string) {
  const link =
    document.querySelector<HTMLLinkElement>('link[rel~="icon"]') ??
    document.head.appendChild(document.createElement('link'));
  link.rel = 'shortcut icon';
  link.href = address;
}
