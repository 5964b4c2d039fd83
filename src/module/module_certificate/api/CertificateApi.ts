/*
 * Fetches one page of certificates; the kind becomes part of the path, as `cert/1` or `cert/2`,
 * and the page number goes along as a parameter.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { CertificateBean } from '../bean/CertificateBean';

export enum CertificateKind {
  OBTAINED = 1,
  /** Still to earn. */
  WAITING = 2,
}

export class CertificateApi {
  static getCert(kind: CertificateKind, page: number) {
    return Http.get<PageBean<Partial<CertificateBean>>>(path`api/app/user/cert/${kind}`, { page });
  }
}
