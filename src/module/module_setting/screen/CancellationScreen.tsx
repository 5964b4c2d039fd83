/*
 * Begins the deletion of an account: it warns, shows the terms and leads on to `mobileVerify`. The
 * terms are fetched after mounting and kept in state, while the warning and the button do not wait
 * for them. Nothing is deleted from here.
 */
import { warn } from '@common/helper/failure/warn';
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { TextTitleView } from '@common/view/bar/TextTitleView';
import { HeaderView } from '@common/view/header/HeaderView';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SettingApi } from '../api/SettingApi';

/** What it means to delete an account. */
export function CancellationScreen() {
  // Stays empty until the terms arrive, and also where the request fails or brings none.
  const [terms, setTerms] = useState('');
  useEffect(() => {
    // The second argument of `then` takes a failed request, so the rest of the screen stays
    // usable. Without the `??`, missing terms would be shown as the word "undefined".
    SettingApi.getCancelAccountContract().then(
      (contract) => setTerms(String(contract?.cancel_account_contract ?? '')),
      warn('the terms are missing'),
    );
  }, []);
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'cancellation'.itn()} />
      <ScrollView contentContainerStyle={styles.content}>
        <TextTitleView title="注销当前账号" />
        <View style={styles.warning}>
          <Picture source={globalImages.module_setting_warning} style={styles.sign} />
          <Text style={styles.text}>
            注销账号为不可恢复操作，注销账号后您将无法找回本账号，以及本账号相关的内容与信息;
          </Text>
        </View>
        <Text style={styles.text}>{terms}</Text>
      </ScrollView>
      <FooterButton>
        <Button type="ghost" style={styles.button} onPress={() => globalRouter.push('mobileVerify')}>
          我理解并同意，仍要注销
        </Button>
      </FooterButton>
    </>,
  );
}

const styles = StyleSheet.create({
  content: { padding: 15, paddingTop: 25 },
  warning: { marginVertical: 20, padding: 15, borderRadius: 8, flexDirection: 'row', backgroundColor: 'white' },
  sign: { width: 18, height: 18, marginRight: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
  button: { marginHorizontal: 15 },
});
