/*
 * Shows a numbered text field for each blank of the current answer. The store holds the texts, so
 * typing goes to setAnswer and comes back as the new value; a locked question can be read but not
 * edited.
 */
import { asTyped, StyleSheet, Text, TextInput } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useQuestionStore } from '../question/QuestionContext';

/** One line for each blank. */
export const FillBlankQues = observer(() => {
  const store = useQuestionStore();
  const { blanks } = store.answer;
  // The place is the identity of a blank, as it has no id. A change copies the list with one text
  // replaced: typing c in the second of a, b stores a, c.
  return blanks.map((text, index) => (
    <View key={index} style={styles.line}>
      <Text style={styles.number}>{index + 1}</Text>
      <TextInput
        {...asTyped}
        accessibilityLabel={`填空${index + 1}`}
        value={text}
        editable={!store.isLocked}
        placeholder={`请输入填空${index + 1}答案`}
        placeholderTextColor={globalColors.supportColor}
        style={styles.input}
        onChangeText={(next) => store.setAnswer({ blanks: blanks.map((old, place) => (place === index ? next : old)) })}
      />
    </View>
  ));
});

const styles = StyleSheet.create({
  line: { marginBottom: 12, flexDirection: 'row', alignItems: 'center' },
  number: { width: 24, fontSize: 15, color: globalColors.contentColor },
  input: {
    flex: 1,
    height: 42,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 15,
    color: globalColors.titleColor,
    backgroundColor: 'white',
  },
});
