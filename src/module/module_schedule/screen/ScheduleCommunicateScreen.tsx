/*
 * Connects the shared `CommunicateRecord` to the messages of one arranged lesson. It supplies how
 * to load the reply, how to take the messages from it and how to submit a new one, and draws a
 * `ScheduleCommunicateCell` for each message, which gets `reload` as its `onRefresh`.
 */
import { mapRecords } from '@common/helper/load/mapRecord';
import type { SendOnce } from '@common/helper/send/SendOnce';
import type { ScreenProps } from '@common/navigation/routes';
import type { Question } from '@feature/communicate/bean/communicateRecords';
import { CommunicateRecord } from '@feature/communicate/view/CommunicateRecord';
import { ScheduleApi } from '../api/ScheduleApi';
import { type ScheduleCommunicateBean, ScheduleMessage } from '../bean/ScheduleMessage';
import { ScheduleCommunicateCell } from '../view/ScheduleCommunicateCell';

const messagesOf = ({ communicate }: ScheduleCommunicateBean) => mapRecords(ScheduleMessage, communicate);

/** What student and teacher write to each other about an arranged lesson. */
export function ScheduleCommunicateScreen(screen: ScreenProps<'scheduleCommunicate'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  // An absent reply becomes an empty object, so that `base_info` and `communicate` can be read
  // from it.
  const load = async () => {
    const { user_id } = globalStore.accountStore;
    return (await ScheduleApi.getChatList<ScheduleCommunicateBean | undefined>(id, user_id)) ?? {};
  };
  const submit = async ({ content, images }: Question, sending: SendOnce) => {
    const { user_id } = globalStore.accountStore;
    // Renamed to the form of `MessageFile`; without pictures the text sent is `[]`.
    const pictures = images.map(({ name, path }) => ({ file_name: name, file_url: path }));
    await sending.send(() => ScheduleApi.submitChatInfo(id, user_id, content, JSON.stringify(pictures)));
    // Reached only when the sending did not reject.
    return true;
  };
  return (
    <CommunicateRecord subject={`messages on arranged ${id}`} onFetch={load} messagesOf={messagesOf} onSubmit={submit}>
      {(reply, reload) =>
        messagesOf(reply).map((message) => (
          <ScheduleCommunicateCell
            key={message.id}
            data={message}
            teacher_avatar={reply.base_info?.teacher_avatar}
            onRefresh={reload}
          />
        ))
      }
    </CommunicateRecord>
  );
}
