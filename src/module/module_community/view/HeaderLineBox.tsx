/*
 * Shows a label and one line of text, and finds out by measuring whether that text was cut. Two
 * layout callbacks store the width of the text and of the box around it; the render compares them.
 * Only a cut text gets an arrow and reacts to a press, which opens the whole text in a modal.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

interface HeaderLineBoxProps {
  lineType: 'introduction' | 'announcement';
  content: string;
}

/** What a group says about itself, on one line; a press shows what did not fit. */
export function HeaderLineBox({ lineType, content }: HeaderLineBoxProps) {
  /** How wide the text is, and how wide it can be; the arrow takes some of that, so a cut text stays one. */
  const [width, setWidth] = useState(0);
  const [room, setRoom] = useState(0);
  const [isCut, setCut] = useState(false);
  // Both widths start at 0, so without room > 0 a text would count as cut before it is measured.
  // In a room of 250, a text of 180 fits, while one that needs 400 is held to 250 and counts as
  // cut. The arrow and its gap then take 12, leaving 238. The !isCut check lets this state change
  // during render happen once; without it React would render in a loop.
  if (!isCut && room > 0 && width >= room) setCut(true);
  const isIntroduction = lineType === 'introduction';
  const title = isIntroduction ? '圈子介绍' : '公告';
  return (
    <Touchable
      clickEnable={isCut}
      style={styles.line}
      onPress={() => showModal(<WholeText title={title} content={content} />)}
    >
      {isIntroduction ? (
        <Text style={styles.label}>{title}:</Text>
      ) : (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{title}</Text>
        </View>
      )}
      <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
        <Text
          numberOfLines={1}
          style={styles.content}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          {/* A phone would end the line at a break, and nothing told of the rest. */}
          {content.replaceAll('\n', ' ')}
        </Text>
      </View>
      {isCut && <Picture source={globalImages.module_community_icon_more} style={styles.arrow} />}
    </Touchable>
  );
}

/**
 * Gets the content with its line breaks still in it. The box has a fixed height, so a long text
 * scrolls inside it.
 */
const WholeText = ({ title, content }: { title: string; content: string }) => (
  <View style={styles.dialog}>
    <View style={styles.box}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <ScrollView>
        <Text style={styles.text}>{content}</Text>
      </ScrollView>
    </View>
    <Touchable accessibilityLabel="关闭" hitSlop={10} onPress={() => closeModal()}>
      <Picture source={globalImages.module_community_close} style={styles.close} />
    </Touchable>
  </View>
);

/**
 * The room is a row so that the text keeps its own width; in a column it would stretch to the full
 * room and each text would look cut. The flexShrink holds a long text to the room.
 */
const styles = StyleSheet.create({
  line: { height: 20, flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  label: { fontSize: 13, fontWeight: 'bold', color: 'white' },
  badge: { paddingHorizontal: 5, borderRadius: 3, backgroundColor: 'white' },
  badgeText: { fontSize: 11, lineHeight: 17, color: globalColors.mainColor },
  room: { flex: 1, flexDirection: 'row' },
  content: { flexShrink: 1, fontSize: 13, color: 'white' },
  arrow: { width: 6, height: 10 },
  dialog: { alignSelf: 'center', alignItems: 'center', rowGap: 24 },
  box: { width: 305, height: 390, padding: 20, borderRadius: 10, backgroundColor: 'white' },
  title: { marginBottom: 14, fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: globalColors.titleColor },
  text: { fontSize: 14, lineHeight: 24, color: globalColors.contentColor },
  close: { width: 30, height: 30 },
});
