/*
 * Turns the server's message groups into one flat list, and sends new messages about the lesson.
 * Pictures and files travel as records from address to name; `formatList` unpacks them for the
 * view and `submit` packs them again.
 */
import { listOf } from '@common/helper/load/listOf';
import { mapRecord } from '@common/helper/load/mapRecord';
import type { SendOnce } from '@common/helper/send/SendOnce';
import type { ScreenProps } from '@common/navigation/routes';
import { CommunicateApi } from '../api/CommunicateApi';
import { type CommunicateBean, MessageBean, type MessageFile, type Question } from '../bean/communicateRecords';

/**
 * `[{ 'a.png': '甲' }]` becomes `[{ path: 'a.png', name: '甲' }]`. A null entry adds nothing.
 */
const formatList = (list: unknown): MessageFile[] =>
  listOf<object | null>(list).flatMap((names) =>
    Object.entries(names ?? {}).map(([path, name]) => ({ path, name: String(name) })),
  );

/** The messages of all groups, one after another. */
export const recordsOf = ({ communicate }: CommunicateBean) =>
  Object.values(communicate ?? {})
    .flat()
    .map((message) => {
      const info = mapRecord(MessageBean, message);
      return { info, imgList: formatList(info.img_url), fileList: formatList(info.file) };
    });

export type CommunicateRecordItemBean = ReturnType<typeof recordsOf>[number];

/** What student and teacher write about a lesson. */
export class CommunicateStore {
  constructor(readonly screen: ScreenProps<'communicate'>) {}

  async requestInfo() {
    return (await CommunicateApi.getInfo(this.lesson())) ?? {};
  }

  /**
   * Resolves to false when there is no text, before any request, even if pictures are given. True
   * means that the sending has ended without an error.
   */
  async submit({ content, images }: Question, sending: SendOnce) {
    if (!content) {
      showToast('请填写沟通内容');
      return false;
    }
    // One record for each picture, so two pictures with the same address both stay.
    const img_url = JSON.stringify(images.map(({ path, name }) => ({ [path]: name })));
    await sending.send(() => CommunicateApi.submit({ ...this.lesson(), content, img_url }));
    return true;
  }

  /** Asked for each time: the user may have logged in since the page opened. */
  private lesson() {
    const { id = 0, teacher_id = 0 } = globalRouter.getParams(this.screen);
    return { oto_course_id: id, teacher_id, user_id: globalStore.accountStore.user_id };
  }
}
