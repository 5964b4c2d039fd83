/*
 * Joins the field for an SMS code with a 60 second countdown button. A press hands the countdown's
 * start function to InputCheckHelper together with the number and the purpose.
 */
import { InputCheckHelper } from '@common/login/InputCheckHelper';
import { CountDown } from '@common/view/form/CountDown';
import { UnderlineInputView } from '@common/view/form/UnderlineInputView';
import type { ReactNode } from 'react';
import type { TextInputProps } from 'react-native';

interface SmsCodeInputProps extends TextInputProps {
  /** Where the code is sent, and what for. */
  mobile: string;
  smsType: 'login' | 'loginOauth';
  onSendFailure?(): void;
  leftView?: ReactNode;
}

/**
 * The four named props are taken out first, so that only genuine input props reach the text field.
 */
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
