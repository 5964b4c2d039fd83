/*
 * Draws an input on a line that takes the main colour while it has the focus, with room for a view
 * at each side. `inputType` picks a preset, and the input's props are spread in order: defaults,
 * preset, then `inputProps`. For passwords an eye switches between hidden and plain text.
 */
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { asTyped, MeantInput, type MeantInputProps, Picture, StyleSheet, Touchable } from '@common/ui';
import { type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { INPUT_TYPE_PROP_CONFIG } from './inputTypes';

interface UnderlineInputProps {
  /** Any type that names a password hides its text and shows an eye. */
  inputType?: keyof typeof INPUT_TYPE_PROP_CONFIG | `${string}password`;
  leftView?: ReactNode;
  rightView?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** These win over everything that the type brings. */
  inputProps?: MeantInputProps;
  /**
   * Belongs here and not in `inputProps`, where the same name would replace the handler that also
   * colours the line.
   */
  onFocus?(): void;
  onBlur?(): void;
}

export function UnderlineInputView({ inputType, inputProps, ...props }: UnderlineInputProps) {
  const [isFocused, setFocused] = useState(false);
  // Overrides the `secureTextEntry` of the preset, which would otherwise keep the text hidden
  // whatever the eye says.
  const [isHidden, setHidden] = useState(true);
  // Case is ignored so that `newPassWord` counts too. Undefined without a type.
  const isPassword = inputType?.toLowerCase().includes('password');
  // A name such as `oldpassword` is allowed but has no entry; the preset is then undefined and
  // adds nothing, while the eye still shows.
  const preset = inputType && (INPUT_TYPE_PROP_CONFIG as Record<string, MeantInputProps>)[inputType];
  return (
    <View style={[styles.line, isFocused && { borderColor: globalColors.mainColor }, props.containerStyle]}>
      {props.leftView}
      <MeantInput
        onFocus={() => {
          setFocused(true);
          props.onFocus?.();
        }}
        onBlur={() => {
          setFocused(false);
          props.onBlur?.();
        }}
        selectionColor={globalColors.mainColor}
        {...(inputType && asTyped)}
        {...preset}
        secureTextEntry={Boolean(isPassword) && isHidden}
        style={[styles.input, props.inputStyle]}
        {...inputProps}
      />
      {isPassword && (
        <Touchable
          accessibilityLabel={isHidden ? '显示密码' : '隐藏密码'}
          hitSlop={10}
          onPress={() => setHidden(!isHidden)}
        >
          <Picture
            source={isHidden ? globalImages.module_common_ic_eye_close : globalImages.module_common_ic_eye_open}
            style={styles.eye}
          />
        </Touchable>
      )}
      {props.rightView}
    </View>
  );
}

/** One input, known by two names. */
export { UnderlineInputView as LineInputView };

/**
 * `minWidth: 0` lets the input shrink in a browser, so that it does not push the side views out.
 */
const styles = StyleSheet.create({
  line: { height: 40, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: '#ccc' },
  input: { flex: 1, minWidth: 0, padding: 1, fontSize: 16, color: globalColors.titleColor },
  eye: { width: 19, height: 16 },
});
