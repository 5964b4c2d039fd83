/*
 * An underlined field for a mobile number; the caller's props come last, so another autoComplete
 * replaces 'tel'.
 */
import { MobileArea } from '@common/view/form/MobileArea';
import { UnderlineInputView } from '@common/view/form/UnderlineInputView';
import type { TextInputProps } from 'react-native';

export const MobileInput = (props: TextInputProps) => (
  <UnderlineInputView inputType="mobile" leftView={<MobileArea />} inputProps={{ autoComplete: 'tel', ...props }} />
);
