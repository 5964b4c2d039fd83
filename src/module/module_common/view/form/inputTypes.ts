/*
 * Holds the props that `UnderlineInputView` looks up by type and spreads before the caller's own,
 * and two texts for hints.
 */
import type { MeantInputProps } from '@common/ui';

/** How each kind of input behaves. */
export const INPUT_TYPE_PROP_CONFIG = {
  password: { maxLength: 16, keyboardType: 'default', placeholder: '请输入密码', secureTextEntry: true },
  newPassWord: { maxLength: 16, keyboardType: 'default', placeholder: '请输入新密码', secureTextEntry: true },
  mobile: { meaning: 'mobile', keyboardType: 'numeric', placeholder: '请输入手机号' },
  smsCode: { meaning: 'code', keyboardType: 'numeric', placeholder: '请输入验证码' },
  imageCode: { maxLength: 4, keyboardType: 'numeric' },
} satisfies Record<string, MeantInputProps>;

/**
 * Just words: of this rule the presets enforce no more than the 16 characters.
 */
export const TIP_PWD = '要求：6-16位，至少含数字、字母、特殊字符2种组合';
export const TIP_BIND_PHONE = '请绑定手机号，便于后续给您发送上课提醒短信，以免错过课程';
