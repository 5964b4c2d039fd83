/**
 * Adds the Chinese texts behind the keys `messageCenter` and `messageNotice`.
 */
export function MessageModuleIndex() {
  addTranslations({ zh: { messageCenter: '消息中心', messageNotice: '消息通知' } });
}
