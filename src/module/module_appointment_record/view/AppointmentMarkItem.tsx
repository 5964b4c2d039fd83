/*
 * Shows a card to rate a lesson or the goods of an order, or to look at an earlier rating. Stars,
 * tags and text are changed in a draft kept under `subject`; `press` checks them, `publish` sends
 * them through SendOnce, and `send` picks the request. After success the draft is dropped and the
 * caller told; the card closes after a failure as well. With `is_comment` above 0 the draft is
 * passed over, the fields are locked and the button is left out.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { dropDraft, useDraft } from '@common/helper/keep/drafts';
import { SendOnce } from '@common/helper/send/SendOnce';
import { Button, Picture, StyleSheet, Text, TextInput, Touchable } from '@common/ui';
import { Rate } from '@common/view/comment/Rate';
import { OrderApi } from '@feature/order/api/OrderApi';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { AppointmentRecordApi } from '../api/AppointmentRecordApi';
import type { RatedItem, Rating } from '../bean/Rating';

interface AppointmentMarkItemProps {
  data: RatedItem;
  /** The earlier rating, which can only be looked at. */
  res?: Rating;
  /** Rates the goods of an order instead of a lesson. */
  orderMark?: boolean;
  /**
   * Gets the server's reply after a sending, or undefined when SendOnce calls `reload`, so the
   * reply can't be relied on.
   */
  onCallBack?(reply: unknown): void;
}

/**
 * Brings an earlier rating into the form of a draft. The tag ids may be a string or a list: "12,5"
 * and [12, 5] both become [12, 5]. A missing tag_id becomes [NaN], which marks no tag. A grade of
 * 0 stays 0; just null and undefined turn into 5.
 */
const shownRating = ({ grade, content, tag_id }: Partial<Rating>) => ({
  grade: grade ?? 5,
  content: content ?? '',
  chosen: String(tag_id).split(',').map(Number),
});

/** Rates a lesson or goods, in the middle of the screen. */
export const AppointmentMarkItem = observer(({ data, res, orderMark, onCallBack }: AppointmentMarkItemProps) => {
  const { is_comment = 0, tag = [] } = data;
  const isRated = is_comment > 0;
  // An order is known by its number, a lesson by its id; the same key serves the draft and
  // SendOnce.
  const subject = `rating ${data.order_number ?? data.id}`;
  const [draft, setDraft] = useDraft(subject, { grade: 5, content: data.content ?? '', chosen: [] as number[] });
  // `res` is spread last, so its fields win over those of `data`.
  const { grade, content, chosen } = isRated ? shownRating({ ...data, ...res }) : draft;

  // Keeps the order of pressing: 12 and then 3 gives [12, 3], and 12 pressed again leaves [3].
  const toggle = (id: number) =>
    setDraft({ ...draft, chosen: chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id] });

  // `orderMark` alone decides between goods and lesson; tags go out just with a lesson.
  const send = () => {
    if (orderMark) return OrderApi.goodsComment(data.id, grade, content, data.order_number);
    return AppointmentRecordApi.otoCommentSend({
      teacher_id: data.teacher_id,
      oto_course_id: data.id,
      grade,
      content,
      comment_id: 0,
      user_id: globalStore.accountStore.user_id,
      // Without a choice all of them count.
      tag_id: (chosen.length ? chosen : tag.map(({ id }) => id)).join(','),
    });
  };

  // The initializer runs once per mount, so `data` and `onCallBack` inside it are those of the
  // first render.
  const [sending] = useState(() => {
    const close = noteModal();
    return new SendOnce({
      key: subject,
      isRepeatRefused: true,
      // Reads is_comment from the server as a list of one string; a missing reply gives
      // "undefined" instead of an error.
      async readRecords() {
        const { order_id } = data;
        // The choice hangs on order_id here, not on orderMark, so an order has to bring its
        // order_id.
        const shown = order_id ? OrderApi.getDetail(order_id) : AppointmentRecordApi.otoCommentInfo(data.id);
        return [String((await shown)?.is_comment)];
      },
      reload() {
        close();
        onCallBack?.(undefined);
      },
    });
  });

  const publish = async () => {
    const close = noteModal();
    try {
      const reply = await sending.send(send);
      // A failed sending throws before this line, so the draft outlasts it and fills the card when
      // it is opened again.
      dropDraft(subject, draft);
      onCallBack?.(reply);
    } finally {
      close();
    }
  };

  // Both checks come before `run`, so an incomplete rating sends nothing.
  const press = () => {
    if (grade < 1) return showToast('请评分');
    if (!content) return showToast('请输入评论内容');
    sending.run(publish).catch(showFailure);
  };

  return (
    <View style={styles.card}>
      <Touchable accessibilityLabel="关闭" hitSlop={12} style={styles.close} onPress={() => closeModal()}>
        <Picture source={globalImages.module_study_study_close} style={styles.cross} />
      </Touchable>
      {!orderMark && (
        <Text style={styles.lesson}>
          {data.teacher_name} {data.course_time}
        </Text>
      )}
      <View style={styles.row}>
        <Text style={styles.label}>星级:</Text>
        <Rate
          rate={grade}
          readonly={isRated}
          starStyle={styles.star}
          onGetRate={(rate) => setDraft({ ...draft, grade: rate })}
        />
      </View>
      {tag.length > 0 && (
        <>
          <Text style={styles.label}>标签:</Text>
          <View style={styles.tags}>
            {tag.map(({ id, title }) => {
              const isChosen = chosen.includes(id);
              return (
                <Touchable
                  key={id}
                  aria-selected={isChosen}
                  clickEnable={!isRated}
                  style={[styles.tag, isChosen && styles.chosen]}
                  onPress={() => toggle(id)}
                >
                  <Text numberOfLines={1} style={[styles.tagText, isChosen && styles.chosenText]}>
                    {title}
                  </Text>
                </Touchable>
              );
            })}
          </View>
        </>
      )}
      <Text style={styles.label}>内容:</Text>
      <TextInput
        multiline
        // A phone's keyboard would stay, and hide the button.
        submitBehavior="blurAndSubmit"
        returnKeyType="done"
        aria-label="评价内容"
        placeholder="请输入评价内容"
        placeholderTextColor={globalColors.supportColor}
        editable={!isRated}
        value={content}
        onChangeText={(text) => setDraft({ ...draft, content: text })}
        style={styles.input}
      />
      {!isRated && (
        <Button type="primary" isBusy={sending.isRunning} style={styles.button} onPress={press}>
          {sending.notice ?? '发布'}
        </Button>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { width: 350, padding: 20, alignSelf: 'center', borderRadius: 10, backgroundColor: 'white' },
  close: { position: 'absolute', top: 15, right: 15, zIndex: 1 },
  cross: { width: 16, height: 16 },
  lesson: { marginRight: 30, marginBottom: 15, fontSize: 14, color: globalColors.titleColor },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 15 },
  label: { marginRight: 10, fontSize: 14, color: globalColors.titleColor },
  star: { width: 20, height: 20, marginRight: 8 },
  tags: { marginTop: 10, marginBottom: 15, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 8 },
  tag: {
    width: 98,
    height: 30,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: '#e5e5e5',
    justifyContent: 'center',
    alignItems: 'center',
  },
  chosen: { borderColor: globalColors.mainColor, backgroundColor: globalColors.mainColor },
  tagText: { fontSize: 12, color: globalColors.contentColor },
  chosenText: { color: 'white' },
  input: {
    height: 100,
    marginTop: 10,
    marginBottom: 20,
    padding: 10,
    borderRadius: 6,
    fontSize: 14,
    textAlignVertical: 'top',
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  button: { alignSelf: 'center', minWidth: 160 },
});
