import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';

/** A day on which the user signed in, written 2024-03-09, and the points that it earned. */
export interface SignRecord {
  date: string;
  point: number;
}

export class SignApi {
  static signIn() {
    return changing(Http.post<SignRecord>('api/app/user/integral/sign'));
  }

  /** Whether the user has signed in today (1), and the rules as HTML. */
  static isSign() {
    return Http.get<{ is_sign?: number; sign_rules?: { point_sign_rule_info?: string } }>(
      'api/app/user/integral/isSign',
    );
  }

  /** `date`: a month, written 2024-3. */
  static getCurrentMonthSignDay(date: string) {
    return Http.get<SignRecord[]>('api/app/user/integral/signRecord', { date });
  }
}
