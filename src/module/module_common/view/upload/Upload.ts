import type { PickedFile, UploadedFile } from '@common/bean/commonBeans';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { Declined, isRefused } from '@common/network/failures';
import type { RequestOptions } from '@common/network/HttpRequest';
import { observable, observableRef } from 'mobx';

export interface UploadProps {
  send(files: PickedFile[], options: RequestOptions): Promise<UploadedFile[]> | undefined;
  onUploading?(): void;
  /** Gets what the school has stored, which may be nothing. */
  onUploaded(files: UploadedFile[]): void;
}

/** Files on their way to the school. Those that fail wait for another try, or for others in their place. */
export class Upload {
  @observableRef accessor files: PickedFile[] = [];
  /** How much has left, from 0 to 1. */
  @observable accessor progress = 0;
  readonly sending = new Once();
  private readonly tooLarge = new WeakSet<PickedFile>();
  private controller = new AbortController();

  /** The uploader that shows it gives it others. */
  constructor(public props: UploadProps = { send: async () => [], onUploaded() {} }) {}

  start(files = this.files) {
    return this.sending.run(async () => {
      this.files = files;
      this.progress = 0;
      this.controller = new AbortController();
      this.props.onUploading?.();
      const uploaded = await this.send();
      // By now another uploader may show it, or other files.
      this.props.onUploaded(uploaded);
    });
  }

  /** Leaves out what has not arrived yet. */
  giveUp() {
    this.files = [];
    this.controller.abort();
  }

  /** What the user has to do before a form with these files is sent, as it would go without them. */
  get obstacle() {
    if (this.sending.isRunning) return '正在上传，请稍候';
    return this.files.length > 0 ? '有文件没有上传成功，请重新上传或取消' : undefined;
  }

  private get tries() {
    return this.files.filter((file) => !this.tooLarge.has(file));
  }

  /** Otherwise all that wait are too large. */
  get canRetry() {
    return this.tries.length > 0;
  }

  /** One by one: together they may be too large, and one that the school refuses would hold up the others. */
  private async send() {
    const { signal } = this.controller;
    const uploaded: UploadedFile[] = [];
    const files = this.tries;
    for (const [index, file] of files.entries()) {
      if (signal.aborted) break;
      const onProgress = (part: number) => {
        this.progress = (index + part) / files.length;
      };
      try {
        uploaded.push(...((await this.props.send([file], { signal, onProgress })) ?? []));
        this.files = this.files.filter((other) => other !== file);
      } catch (failure) {
        showFailure(failure);
        if (failure instanceof Declined) this.tooLarge.add(file);
        else if (!isRefused(failure)) break;
      }
    }
    return uploaded;
  }
}
