import { CommonApi } from '@common/api/CommonApi';
import { Declined } from '@common/network/failures';
import { Upload } from '@common/view/upload/Upload';
import { when } from 'mobx';
import type { CardEntry } from '../bean/Card';

/** The pictures of answers on their way to the school, which go on when the student does. */
export class Pictures {
  private readonly uploads = new Map<CardEntry, Upload>();

  constructor(private readonly isOver: () => boolean) {}

  uploadFor(entry: CardEntry) {
    const upload = this.uploads.get(entry) ?? new Upload({ send: CommonApi.uploadImages, onUploaded() {} });
    this.uploads.set(entry, upload);
    return upload;
  }

  /** Some are on their way, or wait for another try. */
  isMissing(entry: CardEntry) {
    return Boolean(this.uploads.get(entry)?.files.length);
  }

  /** Waits for those on their way, unless the time is up before. */
  async settle(entries: CardEntry[]) {
    const isSending = () => entries.some((entry) => this.uploads.get(entry)?.sending.isRunning);
    if (isSending()) showToast('正在上传图片，请稍候');
    await when(() => this.isOver() || !isSending());
  }

  /** The student's last word counts with its pictures. */
  async need(entry: CardEntry) {
    await this.settle([entry]);
    if (this.isMissing(entry)) throw new Declined('有图片没有上传成功，请重试或取消');
  }
}
