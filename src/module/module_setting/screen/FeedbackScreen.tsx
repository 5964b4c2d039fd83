import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { Button, StyleSheet, Text, TextInput } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SettingApi } from '../api/SettingApi';

const MAX_LENGTH = 500;

/** Tells the school what could be better. */
export function FeedbackScreen() {
  const [content, setContent] = useState('');
  const [sending] = useState(() => new Once());
  const send = async () => {
    await SettingApi.setFeedback(content);
    showToast('反馈成功');
    globalRouter.goBack();
  };
  return wrapWithSafe(
    <>
      <HeaderView title={'feedback'.itn()} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <TextInput
          multiline
          accessibilityLabel={'feedback'.itn()}
          maxLength={MAX_LENGTH}
          value={content}
          placeholder="请输入您的意见"
          placeholderTextColor="#ccc"
          style={styles.input}
          onChangeText={setContent}
        />
        <Text style={styles.count}>{`${content.length}/${MAX_LENGTH}`}</Text>
        <Button type="primary" style={styles.button} onPress={() => sending.run(send).catch(showFailure)}>
          提交
        </Button>
      </ScrollView>
    </>,
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { padding: 15 },
  input: {
    height: 165,
    padding: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '#e5e5e5',
    fontSize: 12,
    textAlignVertical: 'top',
    color: globalColors.titleColor,
  },
  count: { marginTop: 8, textAlign: 'right', fontSize: 12, color: globalColors.supportColor },
  button: { marginTop: 40 },
});
