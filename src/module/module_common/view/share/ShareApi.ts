import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { ShareInfoBean } from './ShareInfoBean';

type Card = Partial<ShareInfoBean>;

/** What the school writes on cards and posters. `source`: 1 where the one who shares earns by it, else 0. */
export class ShareApi {
  /**
   * The card of a page, whose address is `url`. `type`: 1 goods, 2 a document, 3 news, 4 a post, 5 a teacher, 6 a
   * package of lesson hours, 7 one of courses, 9 a class.
   */
  static contentShare(id: number, source = 0, type = 0, url = '') {
    return Http.get<Card & { detail?: string }>(path`api/app/share/content/${id}`, { source, type, url });
  }

  static courseShare(id: number, source = 0) {
    return Http.get<Card>(path`api/app/share/${id}`, { source });
  }

  static getShareTemplateList() {
    return Http.get<{ img: string }[]>('api/app/shareTemplate/list');
  }

  /** The QR code of a link: a PNG picture in Base64. */
  static loadShareTemplateCode(url = '') {
    return Http.post<{ base64: string }>('api/app/getBase64', { url });
  }

  static clockInShare(id: number, source = 0) {
    return Http.get<Card>(path`api/app/clockIn/app/share/content/${id}`, { source });
  }

  /** An empty list when there is none. */
  static clockInPosters<Poster>(id: number) {
    return Http.get<Poster | []>(path`api/app/clockIn/share/poster/${id}`);
  }

  static clockInTakeInfo(id: number) {
    return Http.get<{ poster_img?: string }>(path`api/app/clockIn/take/info/${id}`);
  }
}
