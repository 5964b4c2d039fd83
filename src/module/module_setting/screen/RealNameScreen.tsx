import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { Button, StyleSheet, Text } from '@common/ui';
import { UnderlineInputView } from '@common/view/form/UnderlineInputView';
import { HeaderView } from '@common/view/header/HeaderView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SettingApi } from '../api/SettingApi';
import { REAL_NAME_REFRESH } from '../store/SettingStore';

/** Proves who the user is. The school checks the name and the number. */
export function RealNameScreen() {
  const [name, setName] = useState('');
  const [number, setNumber] = useState('');
  const [sending] = useState(() => new Once());
  const save = async () => {
    await SettingApi.setRealName(name, number);
    REAL_NAME_REFRESH.sendEvent(true);
    globalRouter.goBack();
  };
  return wrapWithSafe(
    <>
      <HeaderView title={'realName'.itn()} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Line title="真实姓名" hint="请填写学员真实姓名" value={name} onChange={setName} />
        <Line title="身份证号" hint="请填写学员真实身份证号" value={number} onChange={setNumber} />
        <Button type="primary" style={styles.button} onPress={() => sending.run(save).catch(showFailure)}>
          保存
        </Button>
      </ScrollView>
    </>,
  );
}

interface LineProps {
  title: string;
  hint: string;
  value: string;
  onChange(text: string): void;
}

const Line = ({ title, hint, value, onChange }: LineProps) => (
  <UnderlineInputView
    containerStyle={styles.line}
    leftView={<Text style={styles.label}>{title}</Text>}
    inputProps={{
      accessibilityLabel: title,
      value,
      placeholder: hint,
      placeholderTextColor: '#ccc',
      onChangeText: onChange,
    }}
  />
);

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { paddingHorizontal: 15 },
  line: { height: 58 },
  label: { width: 90, fontSize: 15, color: globalColors.titleColor },
  button: { marginTop: 30 },
});
