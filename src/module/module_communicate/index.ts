/**
 * Adds the Chinese text of `communicateRecord`, the key of the page's title.
 */
export function CommunicateModuleIndex() {
  addTranslations({ zh: { communicateRecord: '沟通记录' } });
}
