/**
 * Holds the Chinese title of the launch page.
 */
export const launchTexts = { zh: { launch: '启动页' } };
