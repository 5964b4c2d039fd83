import { ImageExt, Picture, StyleSheet, TagText, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

interface CourseRowProps {
  /** An address, or one of the app's own pictures. */
  cover: string | number;
  title: string;
  tags?: ReactNode[];
  isBought?: boolean;
  hasLine?: boolean;
  /** Lets the price follow the title instead of standing at the bottom. */
  closePriceFlex?: boolean;
  style?: StyleProp<ViewStyle>;
  coverStyle?: StyleProp<ImageStyle>;
  badgeStyle?: StyleProp<ImageStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  onPress(): void;
  /** The price area. */
  children: ReactNode;
}

/** What the rows of courses, packages and classes have in common. */
export const CourseRow = ({ cover, title, tags = [], isBought, hasLine, ...props }: CourseRowProps) => (
  <Touchable style={[CourseItemStyles.row, props.style]} onPress={props.onPress}>
    <ImageExt
      source={typeof cover === 'string' ? { uri: cover } : cover}
      errorSource={globalImages.module_common_empty}
      style={[CourseItemStyles.cover, props.coverStyle]}
    />
    <View style={[CourseItemStyles.right, hasLine && CourseItemStyles.line, props.rightContainerStyle]}>
      <TagText
        tags={tags}
        text={title}
        lineHeight={22}
        numberOfLines={2}
        style={[
          CourseItemStyles.title,
          globalStyles.wordBreak,
          isBought && CourseItemStyles.besideBadge,
          !props.closePriceFlex && CourseItemStyles.abovePrice,
        ]}
      />
      {props.children}
    </View>
    {isBought && (
      <Picture source={globalImages.module_course_ic_sign_up} style={[CourseItemStyles.badge, props.badgeStyle]} />
    )}
  </Touchable>
);

/** The rows' measures; the price area takes its own from here too. */
export const CourseItemStyles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 120, paddingTop: 16, paddingHorizontal: 18, backgroundColor: 'white' },
  cover: { width: 109, height: 73, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  right: { flex: 1, marginLeft: 12, paddingBottom: 16 },
  line: { paddingBottom: 15, borderBottomWidth: 1, borderColor: '#f8f8f8' },
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  besideBadge: { marginRight: 50 },
  abovePrice: { marginBottom: 'auto' },
  count: { fontSize: 12, color: globalColors.supportColor },
  badge: { position: 'absolute', top: 0, right: 17, width: 45, height: 34.5 },
});
