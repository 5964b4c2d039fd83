import type { HttpEnvelope } from './HttpResponse';

/** What a caller may ask of one request. */
export interface RequestOptions {
  /** Used in place of the login token, by a login that is not saved yet. */
  token?: string;
  header?: Record<string, string>;
  deviceType?: string;
  /** Asked in place of the current school. If it is closed, the request fails like any refused one. */
  school?: number;
  /** Covers the page of the web build until the reply is there. */
  showLoading?: boolean;
  /** The caller knows what a refusal means: the user is not told. No page is covered either. */
  isQuiet?: boolean;
  /** Arrives also when the browser's page is being closed. */
  outlivesPage?: boolean;
  /** Told how much of a form has left, from 0 to 1. */
  onProgress?: (part: number) => void;
  /** Stops the sending of a form. */
  signal?: AbortSignal;
  /** Told when the server refuses with a message. */
  callback?: (envelope: HttpEnvelope) => void;
  /** How the login page opens when the login has expired: "replace" leads back to this page afterwards. */
  goLoginAction?: 'push' | 'replace';
  /** Whether an expired login also forgets the saved school. */
  clearSchool?: boolean;
}

export interface HttpInit {
  method?: string;
  headers?: Record<string, string>;
  body?: string | FormData;
  /** The caller wants the whole envelope, not just its data. */
  isOriginResponse?: boolean;
}

/** One request on its way through the interceptors, which change it in place. */
export class HttpRequest {
  constructor(
    public input: string,
    public init: HttpInit = {},
    public extra: RequestOptions = {},
  ) {}
}
