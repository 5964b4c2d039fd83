import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';

/** A card that the user has redeemed. */
export interface RedeemedCard {
  /** Seconds since the epoch. */
  used_at: number;
  card_number: string;
  /** What it gave. */
  title: string;
}

export class StudyCardApi {
  static getList() {
    return Http.post<RedeemedCard[]>('api/app/myStudy');
  }

  /** `status`: 1 for a card that nothing is sent for. */
  static checkExchange(cardNumber: string, password: string) {
    return Http.get<{ status?: number }>(path`api/app/check/course/${cardNumber}/${password}`);
  }

  static exchange(card: { card_number: string; card_pwd: string; address_id?: number }) {
    return changing(Http.post('api/app/checkout/studyCard', card));
  }
}
