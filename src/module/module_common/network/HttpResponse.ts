/** The form of every reply of the school's server. */
export interface HttpEnvelope<Data = any> {
  code: number;
  /** For the user. */
  msg: string;
  data: Data;
}

/** What an interceptor hands outwards: first the platform's response, then the envelope, at last its data. */
export class HttpResponse<Content = any> {
  constructor(readonly response: Content) {}
}
