/**
 * Adds the Chinese titles that the library's pages look up by key.
 */
export function LibraryModuleIndex() {
  addTranslations({ zh: { library: '文库', library_detail: '文档详情' } });
}
