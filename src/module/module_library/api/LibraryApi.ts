/*
 * Holds the requests for the library: the paged list, its categories, the details and download
 * address of a file, and the count of views. Ids go into the address through the `path` tag, while
 * the order and the page of the list travel as parameters.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { DocumentBean } from '../bean/DocumentBean';

export interface Category {
  id: number;
  name: string;
  child?: Category[];
}

export interface LibraryQuery {
  /** A category; 0 for all. */
  id: number;
  order: 'id' | 'hot';
}

export class LibraryApi {
  static getLibraryList({ id, order, page }: LibraryQuery & { page: number }) {
    // The records are `Partial` because nothing is filled in here; the row makes a whole
    // `DocumentBean` of each with `mapRecord`.
    return Http.get<PageBean<Partial<DocumentBean>>>(path`api/app/library/list/${id}`, { order, page, limit: 10 });
  }

  static getLibraryClassify() {
    return Http.get<Category[]>('api/app/library/classify');
  }

  static getLibraryFileDownload(id: number) {
    // The address may be missing, so callers need a way to go on without it.
    return Http.get<{ download_url?: string }>(path`api/app/library/download/${id}`);
  }

  static getLibraryDetail(id: number) {
    return Http.get<unknown>(path`api/app/library/detail/${id}`);
  }

  static addLibraryPv(id: number) {
    return Http.put(path`api/app/library/pv/${id}`);
  }
}
