/*
 * Draws a centred card with a heading, a content area that scrolls and one button along the
 * bottom.
 */
import { globalColors } from '@common/style/colors';
import { pressedByEnter, StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

interface TitlePopupProps {
  title: string;
  /** Scrolls where it is long. */
  content: ReactNode;
  comfirmBtnText: string;
  /**
   * Nothing here closes the modal, so this has to do it where the press should end it.
   */
  onPress(): void;
}

/** What `showModal` holds for a text of the school: its title, the text and one button. */
export const TitlePopup = ({ title, content, comfirmBtnText, onPress }: TitlePopupProps) => (
  <View style={styles.card}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <ScrollView contentContainerStyle={styles.content}>{content}</ScrollView>
    <Touchable {...pressedByEnter} style={styles.button} onPress={onPress}>
      <Text style={styles.buttonText}>{comfirmBtnText}</Text>
    </Touchable>
  </View>
);

/**
 * The height is fixed: the title and the button take their part of the 360 and the scroll view
 * gets the rest, so long content never pushes the button out. `overflow` cuts the button's square
 * corners to the card's round ones.
 */
const styles = StyleSheet.create({
  card: {
    width: 300,
    height: 360,
    alignSelf: 'center',
    borderRadius: 10,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  title: { marginVertical: 16, fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: globalColors.titleColor },
  content: { paddingHorizontal: 18, paddingBottom: 16 },
  button: { height: 46, justifyContent: 'center', alignItems: 'center', backgroundColor: globalColors.mainColor },
  buttonText: { fontSize: 16, color: 'white' },
});
