import { listOf } from '@common/helper/listOf';
import { mapRecord } from '@common/helper/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { accepted } from '@common/pay/readRefusal';
import { observableRef } from 'mobx';
import { CommunicateApi } from '../api/CommunicateApi';
import { type CommunicateBean, MessageBean, type MessageFile, type Question } from '../bean/communicateRecords';

export const formatList = (list: unknown): MessageFile[] =>
  listOf<object>(list).flatMap((names) => Object.entries(names).map(([path, name]) => ({ path, name: String(name) })));

/** What student and teacher have written about a lesson. */
export class CommunicateStore {
  @observableRef accessor bean: CommunicateBean | undefined;

  constructor(readonly screen: ScreenProps<'communicate'>) {}

  /** All groups, one after another. */
  get records() {
    return Object.values(this.bean?.communicate ?? {})
      .flat()
      .map((message) => {
        const info = mapRecord(MessageBean, message);
        return { info, imgList: formatList(info.img_url), fileList: formatList(info.file) };
      });
  }

  requestInfo() {
    return CommunicateApi.getInfo(this.lesson());
  }

  setBean(bean: CommunicateBean) {
    this.bean = bean ?? {};
  }

  async submit({ content, images }: Question) {
    const img_url = JSON.stringify(images.map(({ path, name }) => ({ [path]: name })));
    accepted(await CommunicateApi.submit({ ...this.lesson(), content, img_url }));
  }

  /** Asked for each time: the user may have logged in since the page opened. */
  private lesson() {
    const { id = 0, teacher_id = 0 } = globalRouter.getParams(this.screen);
    return { oto_course_id: id, teacher_id, user_id: globalStore.accountStore.user_id };
  }
}

export type CommunicateRecordItemBean = CommunicateStore['records'][number];
