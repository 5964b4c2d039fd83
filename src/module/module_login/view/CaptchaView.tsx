/*
 * Shows the field for a picture code with the picture at its right. It keeps no state: the text
 * and the picture come from the parent, which also hears of a press and can fetch another picture.
 */
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { UnderlineInputView } from '@common/view/form/UnderlineInputView';
import type { StyleProp, ViewStyle } from 'react-native';

interface CaptchaViewProps {
  isShow: boolean;
  /** The picture's address. */
  image: string;
  /** A press on the picture. */
  onPress(): void;
  value: string;
  onChangeText(text: string): void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CaptchaView({ isShow, image, onPress, value, onChangeText, containerStyle }: CaptchaViewProps) {
  // Hiding removes the field altogether, but the typed text remains with the parent until that
  // clears it.
  if (!isShow) return null;
  return (
    <UnderlineInputView
      inputType="smsCode"
      containerStyle={containerStyle}
      inputProps={{ value, onChangeText, maxLength: 4, placeholder: 'captchaPlaceHolder'.itn(), autoComplete: 'off' }}
      rightView={
        <Touchable accessibilityLabel="图形验证码，点击换一张" onPress={onPress}>
          <Picture source={{ uri: image }} style={styles.picture} />
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({ picture: { minWidth: 130, height: 35 } });
