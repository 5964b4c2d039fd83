type Value = string | number;

/** A "." or ".." would climb to another endpoint, and encoded once it still does. */
const encode = (value: Value) => encodeURIComponent(value).replace(/^\.+$/, (dots) => '%252E'.repeat(dots.length));

/**
 * An address with every inserted value encoded, so that none can reach another endpoint:
 * path`api/app/teacher/${id}`. The commas between the values of a list stay.
 */
export function path(texts: TemplateStringsArray, ...values: (Value | Value[])[]): string {
  return String.raw({ raw: texts }, ...values.map((value) => [value].flat().map(encode).join(',')));
}
