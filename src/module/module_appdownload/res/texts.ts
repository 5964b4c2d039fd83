/**
 * Holds the page's title in Chinese, by language and then key.
 */
export const appDownloadTexts = { zh: { appDownload: '下载App' } };
