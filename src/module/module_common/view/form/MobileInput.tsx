/*
 * Joins the area code to an underlined input of type `mobile`; the caller's props override
 * `autoComplete`.
 */
import type { TextInputProps } from 'react-native';
import { MobileArea } from './MobileArea';
import { UnderlineInputView } from './UnderlineInputView';

export const MobileInput = (props: TextInputProps) => (
  <UnderlineInputView inputType="mobile" leftView={<MobileArea />} inputProps={{ autoComplete: 'tel', ...props }} />
);
