export type Texts = Record<string, string>;
type TranslationTables = Record<string, Texts>;

const FALLBACK_LOCALE = 'en';

export const globalI18n = { locale: 'zh', tables: {} as TranslationTables };

/** A later registration wins for a key that two features define. */
export function addTranslations(tables: TranslationTables = {}) {
  for (const [locale, texts] of Object.entries(tables)) {
    globalI18n.tables[locale] = { ...globalI18n.tables[locale], ...texts };
  }
}

/** The text of a key with its {{placeholders}} filled; a key without a text gives itself. */
export function itnFormat(key: string, values: Record<string, unknown> = {}): string {
  const { locale, tables } = globalI18n;
  const text = tables[locale]?.[key] ?? tables[FALLBACK_LOCALE]?.[key] ?? key;
  return text.replace(/{{(\w+)}}/g, (placeholder, name) => String(values[name] ?? placeholder));
}
