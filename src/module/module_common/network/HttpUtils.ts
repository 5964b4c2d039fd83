/** What a query or a form can carry. Values that are absent are left out. */
export type Values = object;

const present = (values: Values = {}) => Object.entries(values).filter(([, value]) => value != null);

export class HttpUtils {
  static appendParams(url: string, params?: Values): string {
    const query = present(params)
      .map((pair) => pair.map(encodeURIComponent).join('='))
      .join('&');
    if (!query) return url;
    if (!url.includes('?')) return `${url}?${query}`;
    return /[?&]$/.test(url) ? url + query : `${url}&${query}`;
  }

  static objectToFormData(values?: Values): FormData {
    if (values instanceof FormData) return values;
    const form = new FormData();
    for (const [key, value] of present(values)) form.append(key, value);
    return form;
  }
}
