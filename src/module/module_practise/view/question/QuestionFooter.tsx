/*
 * Draws the bar that turns to the previous or next question and, for answer runs whose card has
 * modes, a button to switch between exam and practice mode. Turning goes straight to the store,
 * while a new mode is first stored by the server and then applied to the store.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { BottomSheet, Button, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { View } from 'react-native';
import { PractiseApi } from '../../api/PractiseApi';
import { PracticeModeKeyENUM as Mode } from '../../enum/practise';
import { AnswerStore } from '../../run/AnswerStore';
import { QuestionContext, useQuestionStore } from './QuestionContext';

/** Leads to the questions before and after. */
export const QuestionFooter = observer(() => {
  const store = useQuestionStore();
  // The first half also narrows the type, so the mode sheet below can be given the store as an
  // AnswerStore.
  const hasModes = store instanceof AnswerStore && store.card.hasModes;
  const place = useContext(QuestionContext);
  // These buttons stay on the screen after the press, so focus need not be led elsewhere. The flag
  // is cleared before the move, since QuestionBody reads it when an analysis appears, and then
  // announces the verdict instead of moving to the analysis.
  const turn = (move: () => unknown) => {
    place.losesFocus = false;
    move();
  };
  // Two buttons take 330 units of width without the mode button and 274 with it, which leaves 56
  // for it.
  const button = { width: adapterSize(hasModes ? 137 : 165) };
  return (
    <View style={styles.bar}>
      {hasModes && (
        <Touchable
          style={styles.mode}
          onPress={() =>
            void showBottomModal(<Modes store={store} />, { maskStyle: { backgroundColor: 'transparent' } })
          }
        >
          <Picture source={globalImages.module_practise_question_footer_mode} style={styles.modeIcon} />
          <Text style={styles.modeText}>设置</Text>
        </Touchable>
      )}
      <Button type="ghost" isBusy={store.isBusy} style={button} onPress={() => turn(() => store.onPrevQuestion())}>
        上一题
      </Button>
      <Button type="primary" isBusy={store.isBusy} style={button} onPress={() => turn(() => store.onNextQuestion())}>
        下一题
      </Button>
    </View>
  );
});

/**
 * A function, so the images are looked up when the sheet is drawn and not when the module loads.
 */
const modes = () => [
  {
    mode: Mode.EXAM,
    title: '考试模式',
    image: globalImages.module_practise_exam_mode,
    chosen: globalImages.module_practise_exam_mode_hover,
  },
  {
    mode: Mode.TEST,
    title: '练习模式',
    image: globalImages.module_practise_test_mode,
    chosen: globalImages.module_practise_test_mode_hover,
  },
];

/**
 * Gets the store as a prop, because it is handed to showBottomModal and not drawn inside the bar,
 * and useQuestionStore throws where no context lies around it.
 */
const Modes = observer(({ store }: { store: AnswerStore }) => {
  const choose = (mode: Mode) => {
    closeModal();
    // Choosing the current mode just closes the sheet, without a request.
    if (mode === store.card.mode) return;
    // The store changes only after the server has taken the mode. If the request fails, the
    // failure is shown and the old mode stays.
    PractiseApi.storeReportMode(store.run.report_id, mode).then(() => store.changeMode(mode), showFailure);
  };
  return (
    <BottomSheet style={styles.sheet}>
      <View style={styles.modes}>
        {modes().map(({ mode, title, image, chosen }) => {
          const isChosen = mode === store.card.mode;
          return (
            <Touchable key={mode} aria-selected={isChosen} style={styles.choice} onPress={() => choose(mode)}>
              <Picture source={isChosen ? chosen : image} style={styles.choiceIcon} />
              <Text style={[styles.choiceText, isChosen && { color: globalColors.mainColor }]}>{title}</Text>
            </Touchable>
          );
        })}
      </View>
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  mode: { alignItems: 'center' },
  modeIcon: { width: 20, height: 20 },
  modeText: { marginTop: 2, fontSize: 11, color: globalColors.contentColor },
  sheet: { boxShadow: '0 -2px 8px rgba(0,0,0,0.1)' },
  modes: { paddingVertical: 24, flexDirection: 'row', justifyContent: 'space-evenly' },
  choice: { alignItems: 'center' },
  choiceIcon: { width: 44, height: 44 },
  choiceText: { marginTop: 8, fontSize: 13, color: globalColors.titleColor },
});
