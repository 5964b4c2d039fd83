/*
 * Holds the rows that both sets of editors build on, and decides what a row says of an answer.
 * Each row reads `attribute.given`, lets the user choose in a popup or a date picker, and turns
 * the choice back into the stored form before it calls `onChange`. No row keeps the answer, so a
 * new one shows only when the parent passes down a changed attribute.
 */
import { AttrTypeEnum as Kind } from '@common/enum/CommonEnums';
import { StyleSheet } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { secondsOf } from '@common/view/calendar/days';
import {
  type Attribute,
  type AttributeValue,
  attributeKinds,
  chosenIds,
  givenDay,
  hasAnswer,
} from '../../store/attributeValue';
import { chooseOne, chooseSeveral } from '../choicePopups';
import { DayRow } from '../DayRow';
import { ValueRow } from '../ValueRow';

export interface EditorProps {
  attribute: Attribute;
  onChange(change: Partial<AttributeValue>): void;
}

/** What the row of an attribute says. */
export function answerOf(attribute: Attribute) {
  // An answered single text gives two empty texts, and its row stays blank. The hint must be an
  // empty text there and not be left out, since `ValueRow` puts 请选择 in the place of an absent one.
  const { show, hint } = attributeKinds[attribute.type];
  // Some answers are not for the row, but they need no hint either.
  return hasAnswer(attribute) ? { value: show(attribute), hint: '' } : { hint };
}

export const AnswerRow = ({ attribute, onPress }: { attribute: Attribute; onPress(): void }) => (
  <ValueRow title={attribute.attr} {...answerOf(attribute)} onPress={onPress} />
);

/**
 * Without an answer `Number('')` is 0, and the wheel then begins on the first option unless one
 * has that id.
 */
const ChoiceRow = ({ attribute, onChange }: EditorProps) => (
  <AnswerRow
    attribute={attribute}
    onPress={() =>
      chooseOne({
        data: attribute.value.map(({ id, name }) => ({ value: id, label: name })),
        value: Number(attribute.given.text),
        onChoose: (id) => onChange({ text: String(id) }),
      })
    }
  />
);

const ChoicesRow = ({ attribute, onChange }: EditorProps) => (
  <AnswerRow
    attribute={attribute}
    onPress={() =>
      chooseSeveral({
        options: attribute.value,
        chosen: chosenIds(attribute.given),
        // Ids 3 and 12 are stored as `3,12`, which `chosenIds` splits again. Choosing none gives
        // an empty text, which counts as no answer.
        onChoose: (ids) => onChange({ text: ids.join(',') }),
      })
    }
  />
);

/**
 * The text holds seconds: `givenDay` makes a day of them and `secondsOf` turns the chosen day
 * back. An empty text gives no day, and the picker opens on today.
 */
const DateRow = ({ attribute, onChange }: EditorProps) => (
  <DayRow
    title={attribute.attr}
    day={givenDay(attribute.given.text)}
    onChoose={(day) => onChange({ text: String(secondsOf(day)) })}
  />
);

/** Names the rows below it. */
export const Caption = ({ title, count }: { title: string; count?: string }) => (
  <SettingItem isShowSplitLine isShowRightArrow={false} title={title} rightText={count} style={styles.caption} />
);

/**
 * Each row reports its own end alone; the form takes that as it is, while the profile fills in the
 * other. As the rows are untitled, 从 and 到 reach only the picker's accessibility label.
 */
export const TimeRows = ({ attribute, onChange }: EditorProps) => (
  <>
    <Caption title={attribute.attr} />
    <DayRow
      isUntitled
      title={`${attribute.attr}从`}
      day={givenDay(attribute.given.start_time)}
      onChoose={(day) => onChange({ start_time: secondsOf(day) })}
    />
    <DayRow
      isUntitled
      title={`${attribute.attr}到`}
      day={givenDay(attribute.given.end_time)}
      onChoose={(day) => onChange({ end_time: secondsOf(day) })}
    />
  </>
);

/** The kinds that are changed in the same way wherever they stand. */
export const sharedEditors = {
  [Kind.SINGLE_SELECT]: ChoiceRow,
  [Kind.MULTI_SELECT]: ChoicesRow,
  [Kind.DATE]: DateRow,
};

const styles = StyleSheet.create({ caption: { height: 44 } });
