/*
 * Shows a name, an identity number and a mobile number, either to sign an agreement or to read who
 * has signed it. To sign, the button runs `apply` inside `sending`: it checks the tick and the
 * fields, sends them, tells the caller and closes the modal. To read, an effect fills the locked
 * fields from the server.
 */
import { MainApi } from '@common/api/MainApi';
import { showFailure } from '@common/helper/failure/showFailure';
import { SendOnce } from '@common/helper/send/SendOnce';
import { Button, MeantInput, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ApplyCard } from './ApplyCard';

interface SignApplyViewProps {
  id: number;
  /** To sign; else shows who has signed. */
  isEdit: boolean;
  /**
   * Runs before the modal closes, after a signing or from `reload`.
   */
  applySuccess(): void;
}

/**
 * `key` names the field both in `signer` and in the request, and the order is also the one in
 * which gaps are reported. The spaces that pad a label, and its colon, are stripped for
 * accessibility.
 */
const fields = [
  { key: 'user_name', label: '姓    名：', hint: '请输入姓名', missing: '请填写姓名！', meaning: 'name' },
  { key: 'id_card', label: '身份证：', hint: '请输入身份证', missing: '请填写身份证！', meaning: 'identity' },
  { key: 'mobile', label: '手机号：', hint: '请输入手机号', missing: '请填写手机号！', meaning: 'mobileOrOther' },
] as const;

export const SignApplyView = observer(({ id, isEdit, applySuccess }: SignApplyViewProps) => {
  const [signer, setSigner] = useState({ user_name: '', id_card: '', mobile: '' });
  const [isAgree, setAgree] = useState(false);
  // Made once per mount, so `id` and `applySuccess` in here stay those of the first render.
  const [sending] = useState(() => {
    const close = noteModal();
    // The id in the key keeps one agreement's sending apart from another's.
    return new SendOnce({
      key: `agreement ${id}`,
      isRepeatRefused: true,
      // Reduces the agreement on the server to a list of one value, the signer's name.
      readRecords: async () => [(await MainApi.getApplyDetail(id)).user_name],
      // Ends the way `apply` does, but without the success toast.
      reload() {
        applySuccess();
        close();
      },
    });
  });

  useEffect(() => {
    // When signing, nothing is fetched and the fields start empty.
    if (isEdit) return;
    MainApi.getApplyDetail(id)
      .then(({ user_name, id_card, mobile }) => setSigner({ user_name, id_card, mobile }))
      .catch(showFailure);
  }, [id, isEdit]);

  const apply = async () => {
    if (!isAgree) return showToast('请勾选已阅读课程协议！');
    // The first gap wins: with only the name filled in, the message about the identity number
    // shows.
    const empty = fields.find(({ key }) => !signer[key]);
    if (empty) return showToast(empty.missing);
    // Taken before the wait, since another modal may be open after it.
    const close = noteModal();
    // A rejection leaves `apply` here: no toast, no `applySuccess`, and the modal stays open with
    // what was typed. The button's `catch` reports it.
    await sending.send(() => MainApi.signApply(signer, id));
    showToast('签署成功！');
    applySuccess();
    close();
  };
  return (
    <ApplyCard title="签署协议" height={350}>
      <View style={styles.body}>
        {fields.map(({ key, label, hint, meaning }) => (
          <View key={key} style={globalStyles.rowItemCenter}>
            <Text style={styles.label}>{label}</Text>
            <MeantInput
              meaning={meaning}
              accessibilityLabel={label.replaceAll(/[\s：]/g, '')}
              value={signer[key]}
              editable={isEdit}
              placeholder={isEdit ? hint : ''}
              placeholderTextColor={globalColors.supportColor}
              style={styles.input}
              onChangeText={(text) => setSigner({ ...signer, [key]: text })}
            />
          </View>
        ))}
        {isEdit && (
          <>
            <Touchable
              accessibilityRole="checkbox"
              aria-checked={isAgree}
              style={styles.agree}
              onPress={() => setAgree(!isAgree)}
            >
              <Picture
                source={isAgree ? globalImages.module_pay_pay_check : globalImages.module_pay_pay_no_check}
                style={styles.tick}
              />
              <Text style={styles.agreeText}>我已阅读课程协议</Text>
            </Touchable>
            <Button
              type="primary"
              isBusy={sending.isRunning}
              style={styles.button}
              onPress={() => void sending.run(async () => apply()).catch(showFailure)}
            >
              {sending.notice ?? '立即签署'}
            </Button>
          </>
        )}
      </View>
    </ApplyCard>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1, paddingVertical: 20, alignItems: 'center', rowGap: 12 },
  label: { width: 62, fontSize: 14, color: globalColors.titleColor },
  input: {
    width: 180,
    height: 40,
    paddingHorizontal: 10,
    borderRadius: 6,
    fontSize: 14,
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  agree: { paddingVertical: 4, flexDirection: 'row', alignItems: 'center' },
  tick: { width: 15, height: 15, marginRight: 6 },
  agreeText: { fontSize: 13, color: globalColors.contentColor },
  button: { width: 200 },
});
