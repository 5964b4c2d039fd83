import {
  Text as PlatformText,
  TextInput as PlatformTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';

/** The phone's font size setting would break layouts that are scaled to the screen. */
export const Text = (props: TextProps) => <PlatformText allowFontScaling={false} {...props} />;

export type TextInput = PlatformTextInput;
export const TextInput = (props: TextInputProps & { ref?: React.Ref<PlatformTextInput> }) => (
  <PlatformTextInput allowFontScaling={false} {...props} />
);
