/*
 * Fills its space with a picture and a line of text, centred, for when there is nothing to show.
 * The caller's styles come after the view's own and win where both set a value.
 */
import { itnFormat } from '@common/i18n/translations';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text } from '@common/ui';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

interface EmptyStateViewProps {
  emptyImage?: ImageSourcePropType;
  /**
   * An empty text also gives way to the `noData` words, while the picture is replaced only when
   * null or undefined.
   */
  emptyText?: string;
  emptyStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const EmptyStateView = ({ emptyImage, emptyText, emptyStyle, imageStyle, textStyle }: EmptyStateViewProps) => (
  <View style={[styles.page, emptyStyle]}>
    <Picture
      source={emptyImage ?? globalImages.module_common_new_empty2}
      resizeMode="contain"
      style={[styles.image, imageStyle]}
    />
    <Text style={[styles.text, textStyle]}>{emptyText || itnFormat('noData')}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  image: { width: 132, height: 148 },
  text: { marginTop: 20, fontSize: 15, color: globalColors.supportColor, textAlign: 'center' },
});
