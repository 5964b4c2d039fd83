/*
 * Takes up to 500 characters of feedback and sends them to the school. The text lives in local
 * state, and `sending` tells the button whether a request is under way. A success shows a toast
 * and closes the screen; a failure goes to `showFailure` and leaves the text in place for another
 * try.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { Button, StyleSheet, TextArea } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SettingApi } from '../api/SettingApi';

/** Tells the school what could be better. */
export const FeedbackScreen = observer(() => {
  const [content, setContent] = useState('');
  // Kept in state so that all renders share one object and see the same running request.
  const [sending] = useState(() => new Once());
  const send = async () => {
    // Noted before the request, because the user may leave while it runs. `goBack` would then
    // close some other page; the toast appears either way.
    const isHere = notePage();
    await SettingApi.setFeedback(content);
    showToast('反馈成功');
    if (isHere()) globalRouter.goBack();
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'feedback'.itn()} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <TextArea
          label={'feedback'.itn()}
          maxLength={500}
          value={content}
          placeholder="请输入您的意见"
          style={styles.input}
          onChangeText={setContent}
        />
        <Button
          type="primary"
          isBusy={sending.isRunning}
          style={styles.button}
          onPress={() => sending.run(send).catch(showFailure)}
        >
          提交
        </Button>
      </ScrollView>
    </>,
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { padding: 15 },
  input: { height: 165, borderWidth: 1, borderColor: '#e5e5e5', fontSize: 12, backgroundColor: 'white' },
  button: { marginTop: 40 },
});
