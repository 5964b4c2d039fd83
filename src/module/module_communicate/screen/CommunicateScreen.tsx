/*
 * Joins the store to the view that shows and writes messages. `recordsOf` flattens the fetched
 * reply twice, once into bare messages and once into cells. Each cell gets `reload`, so that the
 * list is fetched anew after a deletion.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { CommunicateStore, recordsOf } from '../store/CommunicateStore';
import { CommunicateCell } from '../view/CommunicateCell';
import { CommunicateRecord } from '../view/CommunicateRecord';

/** What student and teacher write to each other about a one-to-one lesson. */
export function CommunicateScreen(screen: ScreenProps<'communicate'>) {
  // The store gets the whole screen, because it reads the lesson's parameters from it at each
  // request.
  const store = usePageStore(() => new CommunicateStore(screen));
  return (
    <CommunicateRecord
      subject={`messages on ${globalRouter.getParams(screen).id}`}
      onFetch={() => store.requestInfo()}
      messagesOf={(reply) => recordsOf(reply).map(({ info }) => info)}
      onSubmit={(question, sending) => store.submit(question, sending)}
    >
      {(reply, reload) =>
        recordsOf(reply).map((record) => <CommunicateCell key={record.info.id} data={record} onRefresh={reload} />)
      }
    </CommunicateRecord>
  );
}
