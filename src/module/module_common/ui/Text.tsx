import {
  Text as PlatformText,
  TextInput as PlatformTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';

/** The phone's font size setting would break layouts that are scaled to the screen. */
export const Text = (props: TextProps) => <PlatformText allowFontScaling={false} {...props} />;

/** Android's inputs bring a padding of their own, which would cut off the text of low ones. */
const bare = { padding: 0 };

export type TextInput = PlatformTextInput;
export const TextInput = ({ style, ...props }: TextInputProps & { ref?: React.Ref<PlatformTextInput> }) => (
  <PlatformTextInput allowFontScaling={false} {...props} style={[bare, style]} />
);
