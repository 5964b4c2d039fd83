export class CaptchaBean {
  /** The picture's address. */
  img = '';
  /** Sent back with the typed answer. */
  key = '';
}
