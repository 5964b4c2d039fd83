import type { PickedFile, UploadedFile } from '@common/bean/commonBeans';
import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import type { RequestOptions } from '@common/network/HttpRequest';
import { observable, observableRef } from 'mobx';

export interface UploadProps {
  send(files: PickedFile[], options: RequestOptions): Promise<UploadedFile[]> | undefined;
  onUploading?(): void;
  /** Gets what the school has stored; after a failure that is nothing. */
  onUploaded(files: UploadedFile[]): void;
}

/** Files on their way to the school. Those that fail wait for another try. */
export class Upload {
  @observableRef accessor files: PickedFile[] = [];
  /** How much has left, from 0 to 1. */
  @observable accessor progress = 0;
  readonly sending = new Once();
  private controller = new AbortController();

  constructor(public props: UploadProps) {}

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

  /** Leaves the files out, also on their way. */
  giveUp() {
    this.files = [];
    this.controller.abort();
  }

  private async send() {
    const { signal } = this.controller;
    const onProgress = (part: number) => {
      this.progress = part;
    };
    try {
      const uploaded = await this.props.send(this.files, { signal, onProgress });
      this.files = [];
      return uploaded ?? [];
    } catch (failure) {
      showFailure(failure);
      return [];
    }
  }
}
