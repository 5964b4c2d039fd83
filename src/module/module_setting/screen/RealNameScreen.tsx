/*
 * Sends the user's real name and identity-card number to the school, just as they were typed.
 * Afterwards it sends REAL_NAME_REFRESH, so that whoever listens can show the new state, and
 * closes the screen. Both inputs are local state and stay filled in when a failure keeps the
 * screen open.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { ifSilent } from '@common/network/failures';
import { Button, StyleSheet } from '@common/ui';
import { NamedInput } from '@common/view/form/NamedInput';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SettingApi } from '../api/SettingApi';
import { REAL_NAME_REFRESH } from '../store/SettingStore';

/** Proves who the user is. The school checks the name and the number. */
export const RealNameScreen = observer(() => {
  const [name, setName] = useState('');
  const [number, setNumber] = useState('');
  const [sending] = useState(() => new Once());
  const save = async () => {
    // Noted before the request, so that `goBack` cannot close a page that the user has opened
    // since.
    const isHere = notePage();
    // Used in two places: after the request, and by `ifSilent` when it fails.
    const showAnew = () => REAL_NAME_REFRESH.sendEvent(true);
    // If the handler made by `ifSilent` throws, the lines below are skipped and the failure
    // reaches the button's `catch`. If it returns, saving goes on as after a success.
    await SettingApi.setRealName(name, number).catch(ifSilent(showAnew));
    // Does not depend on `isHere`: the listeners have to learn of the change even when the user
    // has already left.
    showAnew();
    if (isHere()) globalRouter.goBack();
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'realName'.itn()} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <NamedInput meaning="name" title="真实姓名" hint="请填写学员真实姓名" value={name} onChange={setName} />
        <NamedInput
          meaning="identity"
          title="身份证号"
          hint="请填写学员真实身份证号"
          value={number}
          onChange={setNumber}
        />
        <Button
          type="primary"
          isBusy={sending.isRunning}
          style={styles.button}
          onPress={() => sending.run(save).catch(showFailure)}
        >
          保存
        </Button>
      </ScrollView>
    </>,
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { paddingHorizontal: 15 },
  button: { marginTop: 30 },
});
