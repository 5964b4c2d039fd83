export type Texts = Record<string, string>;
type TranslationTables = Record<string, Texts>;

const FALLBACK_LOCALE = 'en';

export const globalI18n = { locale: 'zh', tables: {} as TranslationTables };

/** A feature that gives another one's key a text of its own names it in `replaced`: the later text counts for both. */
export function addTranslations(tables: TranslationTables = {}, replaced: string[] = []) {
  for (const [locale, texts] of Object.entries(tables)) {
    const known = globalI18n.tables[locale] ?? {};
    const taken = Object.keys(texts).find(
      (key) => (known[key] ?? texts[key]) !== texts[key] && !replaced.includes(key),
    );
    if (taken) console.error(`Another feature has a text for "${taken}" already`);
    globalI18n.tables[locale] = { ...known, ...texts };
  }
}

/** The text of a key with its {{placeholders}} filled; a key without a text gives itself. */
export function itnFormat(key: string, values: Record<string, unknown> = {}): string {
  const { locale, tables } = globalI18n;
  const text = tables[locale]?.[key] ?? tables[FALLBACK_LOCALE]?.[key] ?? key;
  return text.replace(/{{(\w+)}}/g, (placeholder, name) => String(values[name] ?? placeholder));
}
