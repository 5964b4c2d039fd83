/*
 * Shows what follows an answer: the right answer beside the student's, a teacher's review, the
 * explanation, the topics, the difficulty and the rates. The question's type picks the answer
 * block, and the kind of run and its review state decide which other parts appear. All blocks read
 * the same store from the context. Whether something is right comes from the question kind's
 * judge, except for blanks, which isBlankRight settles one by one for both the colours and the
 * spoken verdict.
 */
import { ImageExt, Picture, RichText, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { ANSWERSTATUS, HOMEWORKANSWERSTATUS, PracticeType, QuestionTypeKey } from '../../enum/practise';
import type { AnyQuestionStore } from '../../run/createStore';
import { givenLetters, isRightBlank, kindOf, rightBlanks } from '../../run/questionKinds';
import { answerColors } from './cardColors';
import { useQuestionStore } from './QuestionContext';

/**
 * The colours come from the answer card's module, so right and wrong look the same here as there.
 */
const { right: GREEN, wrong: RED } = answerColors;

/**
 * The index must mean the same blank in the question's right answers, in the student's answers and
 * in detail.
 */
function isBlankRight({ run, question, answer }: AnyQuestionStore, index: number) {
  // In practice mode the school may leave out how it has judged them.
  const isJudgedHere = run.family === 'book' || (run.family === 'answer' && question.detail.length === 0);
  // Where the judging is not done here, only an is_right of 1 counts. A blank with no entry in
  // detail gives undefined and is therefore wrong.
  return isJudgedHere
    ? isRightBlank(rightBlanks(question)[index], answer.blanks[index])
    : question.detail[index]?.is_right === 1;
}

/** What the colours tell of the answer. */
export function verdictOf(store: AnyQuestionStore) {
  // The order of the checks matters: an unanswered question is called that even if it has no known
  // answer, and one that cannot be judged gets 参考答案 before right or wrong is considered.
  const { question, answer } = store;
  const status = kindOf(question).judge(answer, question);
  if (status === ANSWERSTATUS.NODONE) return '未作答';
  if (status === ANSWERSTATUS.NOSUPORT) return '参考答案';
  const isFilledIn = question.ques_type === QuestionTypeKey.FILLBLANK;
  // Blanks have no letters to look for, so without the first condition a filled-in question could
  // end here as having no answer.
  if (!isFilledIn && !kindOf(question).rightLetters(question)) return '暂无答案';
  // One wrong blank makes the whole question wrong: two right out of three give 回答错误. This uses
  // the same test that colours the single blanks, so the spoken verdict and the colours agree.
  const isRight = isFilledIn
    ? answer.blanks.every((_, index) => isBlankRight(store, index))
    : status === ANSWERSTATUS.RIGHT;
  return isRight ? '回答正确' : '回答错误';
}

/** What is right, and why. Screen readers go on at its `start`. */
export const QuestionAnalysis = observer(({ start }: { start: Ref<View> }) => {
  // An observer reading from the context, so it needs a QuestionContext above it.
  const store = useQuestionStore();
  const { run, question, entry } = store;
  const isShort = question.ques_type === QuestionTypeKey.BRIEFANSWER;
  const isHomework = run.type === PracticeType.HOMEWORK;
  // A short homework answer that no teacher has looked at yet. Until then the explanation and the
  // difficulty stay hidden.
  const isWaiting = isHomework && isShort && entry.status === HOMEWORKANSWERSTATUS.NOREVIEW;
  // Homework keeps its review state on the entry, a test keeps it on the question. Other kinds of
  // run count as not reviewed. The result matters only for short answers, the one place where
  // Review is put in.
  const isReviewed = isHomework
    ? entry.status === HOMEWORKANSWERSTATUS.REVIEW
    : run.type === PracticeType.TEST && question.is_review === 1;
  // Homework has an average rate of its own at the end, so it is left out here along with tests
  // and clock runs. Short answers have no site-wide rate in any run.
  const hasRate = !isShort && ![PracticeType.HOMEWORK, PracticeType.TEST, PracticeType.CLOCK].includes(run.type);
  // The first view is empty and lies over the whole box. It carries the verdict as its label, and
  // tabIndex -1 lets code move the focus to it without making it a stop for the tab key. The stars
  // turn the difficulty value round: 2 gives 6 - 2 = 4 filled stars, 5 gives one, and 0 means no
  // rating, so the part is left out.
  return (
    <View style={styles.box}>
      <View
        ref={start}
        accessible
        role="group"
        tabIndex={-1}
        aria-label={verdictOf(store)}
        style={StyleSheet.absoluteFill}
      />
      {isShort ? <ShortAnswers>{isReviewed && <Review />}</ShortAnswers> : <Answers />}
      {!isWaiting && (
        <Part title="解析">
          {question.ques_analysis ? <Html nodes={question.ques_analysis} /> : <Text style={styles.text}>暂无解析</Text>}
        </Part>
      )}
      {question.points && !isHomework && (
        <Part title="知识点">
          <View style={styles.points}>
            {question.points.length === 0 && <Text style={styles.text}>--</Text>}
            {question.points.map((point, index) => (
              <Text key={index} style={styles.point}>
                {typeof point === 'string' ? point : point.name}
              </Text>
            ))}
          </View>
        </Part>
      )}
      {question.facility_value !== 0 && !isWaiting && (
        <Part title="难易度">
          <View
            accessible
            role="img"
            aria-label={`${6 - question.facility_value}星`}
            style={globalStyles.rowItemCenter}
          >
            {[1, 2, 3, 4, 5].map((place) => (
              <Picture
                key={place}
                source={
                  place <= 6 - question.facility_value
                    ? globalImages.module_practise_icon_facility_hover
                    : globalImages.module_practise_icon_facility
                }
                style={styles.star}
              />
            ))}
          </View>
        </Part>
      )}
      {hasRate && <Rate title="全站正确率" value={question.accuracy} />}
      {isHomework && <Rate title="平均正确率" value={question.aver_rate} />}
    </View>
  );
});

const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.part}>
    <Text accessibilityRole="header" style={styles.heading}>
      {title}
    </Text>
    {children}
  </View>
);

/** Paragraphs bring room of their own. */
const Html = ({ nodes }: { nodes: string }) => (
  <View style={styles.html}>
    <RichText imgIsNeedPreview imgIsNotFloat nodes={nodes} />
  </View>
);

/**
 * The value is text and shown as it comes, with no percent sign added.
 */
const Rate = ({ title, value }: { title: string; value: string }) => (
  <View style={[styles.part, globalStyles.rowItemCenter]}>
    <Text style={styles.heading}>{title}</Text>
    <Text style={styles.rate}>{value}</Text>
  </View>
);

/** The right answer beside the student's. */
const Answers = observer(() => {
  // Blanks branch off first because the rest of this block compares letters, which they do not
  // have.
  const { question, answer } = useQuestionStore();
  if (question.ques_type === QuestionTypeKey.FILLBLANK) return <Blanks />;
  const right = kindOf(question).rightLetters(question);
  const given = givenLetters(answer);
  // Green needs a clear RIGHT. Everything else is red, an unanswered question included, whose text
  // is then 未作答.
  const isRight = kindOf(question).judge(answer, question) === ANSWERSTATUS.RIGHT;
  return (
    <View style={styles.line}>
      <Text style={styles.text}>
        正确答案：<Text style={{ color: GREEN }}>{right || '暂无答案'}</Text>
      </Text>
      <Text style={styles.text}>
        我的答案：<Text style={{ color: isRight ? GREEN : RED }}>{given || '未作答'}</Text>
      </Text>
    </View>
  );
});

const Blanks = observer(() => {
  const store = useQuestionStore();
  const { run, question, answer } = store;
  // Both lists run over the right answers, so they always have the same length and numbering. A
  // blank the student left out still gets its number, with nothing behind it. A blank may accept
  // several answers: a and b are shown as a || b. Only a PAPER run prints the points, 0 where
  // detail has no entry.
  const blanks = rightBlanks(question);
  return (
    <>
      <Text style={styles.heading}>正确答案：</Text>
      {blanks.map((right, index) => (
        <Text key={index} style={styles.text}>
          {`${index + 1}. `}
          {run.type === PracticeType.PAPER && `（${question.detail[index]?.score ?? 0}分）`}
          <Text style={{ color: GREEN }}>{right.join(' || ')}</Text>
        </Text>
      ))}
      <Text style={[styles.heading, styles.second]}>我的答案：</Text>
      {blanks.map((_, index) => (
        <Text key={index} style={styles.text}>
          {`${index + 1}. `}
          <Text style={{ color: isBlankRight(store, index) ? GREEN : RED }}>{answer.blanks[index]}</Text>
        </Text>
      ))}
    </>
  );
});

/** `children` stand between the student's answer and the school's. */
const ShortAnswers = observer(({ children }: { children: ReactNode }) => {
  const { question, answer } = useQuestionStore();
  const { content, images } = answer;
  // The viewer gets all pictures and the place of the tapped one, so it can start there. The
  // addresses double as React keys, so the same picture should not occur twice.
  const open = (index: number) => globalRouter.push('bigImage', { images: images.map((url) => ({ url })), index });
  // right_answer is not a string in every case. Anything else becomes empty here and is shown as
  // 暂无答案 instead of being handed to the rich text.
  const right = typeof question.right_answer === 'string' ? question.right_answer : '';
  return (
    <>
      <Text style={styles.heading}>我的答案：</Text>
      {!content && images.length === 0 && <Text style={[styles.text, { color: RED }]}>未作答</Text>}
      {content !== '' && <Text style={styles.text}>{content}</Text>}
      <View style={styles.pictures}>
        {images.map((uri, index) => (
          <Touchable key={uri} accessibilityLabel="查看图片" onPress={() => open(index)}>
            <ImageExt source={{ uri }} style={styles.picture} />
          </Touchable>
        ))}
      </View>
      {children}
      <Part title="参考答案">{right ? <Html nodes={right} /> : <Text style={styles.text}>暂无答案</Text>}</Part>
    </>
  );
});

/** What the teacher thinks of a short answer. */
const Review = observer(() => {
  const { question, card } = useQuestionStore();
  // The score and the comment may each stand in one of two fields. With || a 0 or an empty text in
  // the first also moves on to the second: a user_score of 0 and a get_score of 5 show 5. The card
  // then decides the unit, so 80 reads either 得分 80分 or 正确率 80%.
  const score = question.user_score || question.get_score;
  const comment = question.review_comment || question.remark;
  return (
    <>
      <Text style={[styles.text, styles.part]}>{card.hasScores ? `得分 ${score}分` : `正确率 ${score}%`}</Text>
      <Part title="点评">{comment ? <Html nodes={comment} /> : <Text style={styles.text}>暂无点评</Text>}</Part>
    </>
  );
});

/**
 * The negative margin on html takes back the room that paragraphs bring, so a part with rich text
 * keeps about the same distance to its heading as one with plain text.
 */
const styles = StyleSheet.create({
  box: { marginTop: 20, padding: 15, borderRadius: 8, backgroundColor: 'white' },
  part: { marginTop: 18 },
  heading: { marginBottom: 6, fontSize: 14, color: globalColors.supportColor },
  html: { marginVertical: -10 },
  second: { marginTop: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 8 },
  text: { fontSize: 15, lineHeight: 23, color: globalColors.titleColor },
  points: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  point: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 4,
    fontSize: 12,
    color: globalColors.mainColor,
    backgroundColor: globalColors.mainColorLight08,
    overflow: 'hidden',
  },
  star: { width: 16, height: 16, marginRight: 4 },
  rate: { marginLeft: 8, fontSize: 18, color: GREEN },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  picture: { width: 96, height: 96, marginTop: 8, borderRadius: 6 },
});
