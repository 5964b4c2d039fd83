import { hasDrafts } from '@common/helper/keep/drafts';
import { Declined } from '@common/network/failures';
import { inTime } from '@common/network/inTime';
import { showConfirm } from '@common/ui/modal/dialogs';

/** A file that the school's start page names, and this page does not: there is another version of the app. */
async function findNewFile() {
  const reply = await fetch('/', { cache: 'no-store' });
  const files = (await reply.text()).match(/\/_expo\/[^"]+\.js/g) ?? [];
  return files.find((file) => !document.querySelector(`[src="${file}"], [href="${file}"]`));
}

const hasUnsentText = () =>
  hasDrafts() ||
  [...document.querySelectorAll<HTMLInputElement>('input, textarea')].some(
    ({ value, enterKeyHint }) => value && enterKeyHint !== 'search',
  );

const askToLoad = () =>
  new Promise<void>((resolve, reject) => {
    showConfirm({
      title: '应用已更新',
      message: '需要重新加载才能继续，还没有提交的文字会丢失。',
      cancelText: '稍后',
      confirmText: '重新加载',
      autoClose: false,
      onConfirm: resolve,
      onCancel: () => reject(new Declined('应用已更新，重新加载后才能继续')),
    });
  });

const LOADED_FOR = 'loadedForFile';

/**
 * The code of a version is gone a day after the school has published another one. Then the app loads itself anew, at
 * the page that is open: once by itself, for some servers may still hold the old version, and later when told to.
 */
export async function loadNewVersion() {
  // Without a line the code only looks gone.
  const file = await inTime(findNewFile(), 10_000).catch(() => undefined);
  if (!file) return;
  if (hasUnsentText() || sessionStorage.getItem(LOADED_FOR) === file) await askToLoad();
  sessionStorage.setItem(LOADED_FOR, file);
  window.location.reload();
  // Nothing more happens on this page.
  await new Promise(() => undefined);
}
