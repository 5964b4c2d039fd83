/*
 * Lays out a whole question page: header, title, shared material if there is any, the scrolling
 * body, the footer and the sheet that can cover them. The store comes in as a prop and goes on
 * through QuestionContext, so the parts take it from there and not from props. The page scrolls
 * back to its top whenever the store's entry changes. While a sheet is open the page behind it is
 * put out of sight.
 */
import { StyleSheet } from '@common/ui';
import { outOfSight } from '@common/ui/outOfSight';
import { BottomHint } from '@common/view/detail/BottomHint';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SheetModalKey } from '../../enum/practise';
import { AnswerStore } from '../../run/AnswerStore';
import type { AnyQuestionStore } from '../../run/createStore';
import { QuestionBody } from './QuestionBody';
import { QuestionContext } from './QuestionContext';
import { QuestionFooter } from './QuestionFooter';
import { QuestionHeader } from './QuestionHeader';
import { QuestionMaterial } from './QuestionMaterial';
import { QuestionSheet } from './QuestionSheet';
import { QuestionTitle } from './QuestionTitle';

interface QuestionProps {
  store: AnyQuestionStore;
  /** At the left end of the header. */
  headerLeft?: ReactNode;
}

/** One question of a run, with all that can be done with it. */
export const Question = observer(({ store, headerLeft }: QuestionProps) => {
  const { question, entry, sheet } = store;
  // The height of the area below the title, 0 until its first layout. QuestionMaterial gets it as
  // the space it shares with the body.
  const [room, setRoom] = useState(0);
  // A fresh object on each render would make every reader of the context render again; this one
  // changes only with the store.
  const context = useMemo(() => ({ store }), [store]);
  const page = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question begins at its top
  useEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [entry]);
  // QuestionSheet stands beside the page and not inside it, so outOfSight on the page does not
  // touch the sheet. The layer around the sheet covers the whole page, and box-none lets taps
  // through wherever the sheet itself has nothing. The hint below the body exists only for an
  // AnswerStore and shows while its notice is not empty.
  return (
    <QuestionContext value={context}>
      <View style={styles.page} {...outOfSight(sheet !== SheetModalKey.CLOSE)}>
        <QuestionHeader left={headerLeft} />
        <QuestionTitle />
        <View style={styles.page} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
          {question.parent_ques_stem !== '' && <QuestionMaterial html={question.parent_ques_stem} room={room} />}
          <ScrollView
            ref={page}
            style={question.parent_ques_stem ? styles.card : styles.page}
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps="handled"
          >
            <QuestionBody />
          </ScrollView>
        </View>
        {store instanceof AnswerStore && <BottomHint isShow={store.notice !== ''} text={store.notice} />}
        <QuestionFooter />
      </View>
      <View style={styles.sheet} pointerEvents="box-none">
        <QuestionSheet />
      </View>
    </QuestionContext>
  );
});

/**
 * The overflow keeps the sheet from being drawn beyond the page, and zIndex keeps it above the
 * question.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { flex: 1, backgroundColor: 'white' },
  content: { padding: 15, paddingBottom: 30 },
  sheet: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, overflow: 'hidden', zIndex: 1 },
});
