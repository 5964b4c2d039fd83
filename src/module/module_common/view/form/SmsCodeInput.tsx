import { InputCheckHelper } from '@common/login/InputCheckHelper';
import type { ReactNode } from 'react';
import type { TextInputProps } from 'react-native';
import { CountDown } from './CountDown';
import { UnderlineInputView } from './UnderlineInputView';

interface SmsCodeInputProps extends TextInputProps {
  /** Where the code is sent, and what for. */
  mobile: string;
  smsType: 'login' | 'loginOauth' | 'getPassword' | 'cancelAccount';
  onSendFailure?(): void;
  leftView?: ReactNode;
}

/** Asks for a code that the button at its right sends. */
export const SmsCodeInput = ({ mobile, smsType, onSendFailure, leftView, ...props }: SmsCodeInputProps) => (
  <UnderlineInputView
    inputType="smsCode"
    leftView={leftView}
    inputProps={{ autoComplete: 'one-time-code', ...props }}
    rightView={
      <CountDown
        duration={60}
        onClick={(start) => InputCheckHelper.checkCountDownPress(start, mobile, smsType, onSendFailure)}
      />
    }
  />
);
