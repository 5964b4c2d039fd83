import { AttrTypeEnum as Kind } from '@common/enum/CommonEnums';
import { StyleSheet, Text } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { type Attribute, type AttributeValue, attributeKinds, chosenIds } from '../../store/attributeValue';
import { chooseOne, chooseSeveral } from '../choicePopups';
import { DayRow } from '../DayRow';

export interface EditorProps {
  attribute: Attribute;
  onChange(change: Partial<AttributeValue>): void;
}

export const textOf = (attribute: Attribute) => {
  const { isFilled, show, hint } = attributeKinds[attribute.type];
  return isFilled(attribute.given) ? show(attribute) : hint;
};

const ChoiceRow = ({ attribute, onChange }: EditorProps) => (
  <SettingItem
    isShowSplitLine
    title={attribute.attr}
    rightText={textOf(attribute)}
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
  <SettingItem
    isShowSplitLine
    title={attribute.attr}
    rightText={textOf(attribute)}
    onPress={() =>
      chooseSeveral({
        options: attribute.value,
        chosen: chosenIds(attribute.given),
        onChoose: (ids) => onChange({ text: ids.join(',') }),
      })
    }
  />
);

const DateRow = ({ attribute, onChange }: EditorProps) => (
  <DayRow
    title={attribute.attr}
    day={Number(attribute.given.text)}
    onChoose={(day) => onChange({ text: String(day) })}
  />
);

export const Caption = ({ text }: { text: string }) => <Text style={styles.caption}>{text}</Text>;

const TimeRows = ({ attribute, onChange }: EditorProps) => (
  <>
    <Caption text={attribute.attr} />
    <DayRow day={attribute.given.start_time} onChoose={(start_time) => onChange({ start_time })} />
    <DayRow day={attribute.given.end_time} onChoose={(end_time) => onChange({ end_time })} />
  </>
);

/** The kinds that are changed in the same way wherever they stand. */
export const sharedEditors = {
  [Kind.SINGLE_SELECT]: ChoiceRow,
  [Kind.MULTI_SELECT]: ChoicesRow,
  [Kind.DATE]: DateRow,
  [Kind.TIME_RANGE]: TimeRows,
};

const styles = StyleSheet.create({
  caption: {
    paddingTop: 14,
    paddingHorizontal: 15,
    fontSize: 15,
    color: globalColors.titleColor,
    backgroundColor: 'white',
  },
});
