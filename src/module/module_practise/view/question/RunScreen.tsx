import { laterOnPage } from '@common/helper/page/laterOnPage';
import { notePage } from '@common/helper/page/notePage';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import type { OtherWay } from '@common/view/state/ErrorView';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { AnswerStore } from '../../run/AnswerStore';
import { type AnyQuestionStore, createStore } from '../../run/createStore';
import type { Run } from '../../run/Run';
import type { RunParams } from '../../run/schoolRun';
import { useOneStart } from '../useOneStart';
import { Question } from './Question';

interface RunScreenProps {
  title: string;
  /** Nothing when there are no questions, and the user has been told; or when a report has taken the page's place. */
  open(): Promise<Run | 0 | undefined>;
  onBack?(): void;
  /** At the left end of the question's header. */
  headerLeft?(store: AnyQuestionStore): ReactNode;
  /** Where the page leads if the school refuses the run: an address may name another student's. */
  otherWay?: OtherWay;
}

const wayBack = { title: '题库练习', open: () => globalRouter.openInPlace('practise') };

/** A page on which questions are answered or looked at. */
export const RunScreen = observer(({ title, open, onBack, headerLeft, otherWay = wayBack }: RunScreenProps) => {
  const [store, setStore] = useState<AnyQuestionStore>();
  /** Another try must not open a second run. */
  const run = useRef<Run>(undefined);
  const isLeft = useRef(false);
  const isFocused = useIsFocused();
  const navigation = useNavigation<{ setParams(params: RunParams): void }>();
  const isHandedIn = store instanceof AnswerStore && store.isHandedIn;

  useEffect(() => () => store?.dispose(), [store]);
  useEffect(
    () => () => {
      isLeft.current = true;
    },
    [],
  );
  useEffect(() => {
    if (isHandedIn && isFocused && store instanceof AnswerStore) store.run.openReport();
  }, [isHandedIn, isFocused, store]);

  const start = useOneStart(async () => {
    // A login in the middle changes nothing.
    if (store) return store;
    const isHere = notePage();
    run.current ??= (await open()) || undefined;
    if (!run.current) {
      if (isHere()) laterOnPage(1000, () => globalRouter.goBack());
      return undefined;
    }
    // Who loads the page again goes on with this run.
    if (run.current.family === 'answer') navigation.setParams({ report_id: run.current.report_id, is_record: 1 });
    const next = createStore(run.current);
    await next.start();
    // Nobody will see it any more.
    if (isLeft.current) next.dispose();
    return next;
  });
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={title} onBack={onBack} />
      <LoadDataContainerView
        loadsOnce
        otherWay={otherWay}
        onFetch={start}
        onLoadSuccess={(started) => setStore(started)}
      >
        {/* Of what was handed in elsewhere, only the report is left. */}
        {store && store.card.entries.length > 0 && <Question store={store} headerLeft={headerLeft?.(store)} />}
      </LoadDataContainerView>
    </View>,
  );
});
