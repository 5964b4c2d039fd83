import { Declined } from '@common/network/failures';
import { Upload } from '@common/view/upload/Upload';
import { when } from 'mobx';
import type { CardEntry } from '../bean/Card';

/** So long a hand-in waits for them once the time is up. In milliseconds. */
const LATEST = 10_000;

const isSending = (uploads: Upload[]) => uploads.some(({ sending }) => sending.isRunning);

/** The pictures of answers on their way to the school, which go on when the student does. */
export class Pictures {
  /** By the place of their question. */
  private readonly uploads = new Map<number, Upload>();

  uploadFor({ sort }: CardEntry) {
    const upload = this.uploads.get(sort) ?? new Upload();
    this.uploads.set(sort, upload);
    return upload;
  }

  /** Some are on their way, or wait for another try. */
  isMissing({ sort }: CardEntry) {
    return Boolean(this.uploads.get(sort)?.files.length);
  }

  /** Waits for those on their way. */
  async settle(uploads = [...this.uploads.values()]) {
    if (isSending(uploads)) showToast('正在上传图片，请稍候');
    await when(() => !isSending(uploads));
  }

  /** The student's last word counts with its pictures. */
  async need(entry: CardEntry) {
    const upload = this.uploadFor(entry);
    await this.settle([upload]);
    if (upload.obstacle) throw new Declined(upload.obstacle);
  }

  /** Tries once more what was cut off, and waits for no slow one. */
  async finish() {
    const uploads = [...this.uploads.values()].filter(({ files }) => files.length > 0);
    for (const upload of uploads) upload.start();
    await when(() => !isSending(uploads), { timeout: LATEST }).catch(() => undefined);
  }
}
