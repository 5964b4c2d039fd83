import { RichText } from '@common/ui';

const EMBEDDED = /<(iframe|embed)\b[^>]*?\ssrc=(["'])(.*?)\2[^>]*>(.*?<\/\1>)?/gis;
const FORM = /<form\b.*?<\/form>/gis;

/** A page that the school has written. On phones, links lead to what it embeds, and to its forms on the web. */
export function WrittenPage({ id, html }: { id: number; html: string }) {
  const text = html
    .replace(EMBEDDED, '<a href="$3">打开嵌入的内容</a>')
    .replace(FORM, `<a href="custom/${id}">填写表单</a>`);
  return <RichText nodes={text} />;
}
