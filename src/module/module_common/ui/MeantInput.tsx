import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { asTyped } from './asTyped';
import { TextInput } from './Text';

/** Chinese keyboards have digits and signs as wide as a word. */
const narrow = (text: string) =>
  text.replace(/[！-～]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0)).replace('。', '.');

/** Also without the marks that phones put around a copied number unseen. */
const withoutBlanks = (text: string) => narrow(text).replace(/[\s\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g, '');

const mobileIn = (text: string) =>
  withoutBlanks(text)
    .replace(/[-\u2010-\u2015]/g, '')
    .replace(/^(\+|00)?86(?=1\d{10}$)/, '');

const trimmed = (text: string) => text.trim();

/** How each kind of input is read. */
export const meanings = {
  mobile: mobileIn,
  /** Where a landline, a name or an address would do too: they stay as they are, but for blanks around them. */
  mobileOrOther: (text: string) => (/^1\d{10}$/.test(mobileIn(text)) ? mobileIn(text) : trimmed(text)),
  code: withoutBlanks,
  card: trimmed,
  /** Of a person, as others have it on record. */
  name: trimmed,
  /** Of an identity card: some end with an X. */
  identity: (text: string) => withoutBlanks(text).toUpperCase(),
  /** What is no number stays, for the page to refuse. */
  amount(text: string) {
    const amount = narrow(text).trim();
    return amount && !Number.isNaN(Number(amount)) ? String(Number(amount)) : amount;
  },
};

export interface MeantInputProps extends TextInputProps {
  meaning?: keyof typeof meanings;
}

/** Keeps what was typed or pasted as it is, and tells the page what was meant by it. */
export function MeantInput({ meaning, value, onChangeText, ...props }: MeantInputProps) {
  const [typed, setTyped] = useState('');
  const read = meaning ? meanings[meaning] : String;
  return (
    <TextInput
      {...(meaning && meaning !== 'name' && asTyped)}
      {...props}
      value={read(typed) === value ? typed : value}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(read(text));
      }}
    />
  );
}
