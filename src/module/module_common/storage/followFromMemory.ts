import { isBrowser } from '@common/style/device';

const read = (): Record<string, string> => {
  try {
    return { ...localStorage };
  } catch {
    // A browser may be told to keep nothing.
    return {};
  }
};

/**
 * A browser keeps a page that was left as it is, to show it at once when the user goes back. No news reaches it meanwhile,
 * not even that somebody has logged out. So it comes back out of sight, and shows once its listeners have heard them.
 */
export function followFromMemory() {
  if (!isBrowser) return;
  const { style } = document.documentElement;
  let left = read();
  const leave = () => {
    left = read();
    style.visibility = 'hidden';
  };
  const comeBack = () => {
    const records = read();
    for (const key of Object.keys({ ...left, ...records })) {
      const [oldValue = null, newValue = null] = [left[key], records[key]];
      if (oldValue !== newValue) window.dispatchEvent(new StorageEvent('storage', { key, oldValue, newValue }));
    }
    setTimeout(() => style.removeProperty('visibility'));
  };
  window.addEventListener('pagehide', leave);
  window.addEventListener('pageshow', comeBack);
  return () => {
    window.removeEventListener('pagehide', leave);
    window.removeEventListener('pageshow', comeBack);
  };
}
