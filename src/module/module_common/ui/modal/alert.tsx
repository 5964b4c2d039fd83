/*
 * Builds question dialogs and lays them over the pages through `Portal`, apart from the
 * event-driven modals. `alert` adds an `AlertView` and returns its layer's key; a button press
 * hides the view, and `afterClose` then removes the layer by that key. The page key goes two ways:
 * `Portal` uses it to keep the dialog out of sight behind another page, `AlertView` to end it when
 * that page or its user is gone.
 */
import { frontPage } from '@common/navigation/frontPage';
import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useId, useState } from 'react';
import { Pressable, ScrollView, type StyleProp, type TextStyle, View } from 'react-native';
import { pressedByEnter } from '../pressedByEnter';
import { Text } from '../Text';
import { ModalLayer } from './ModalLayer';
import { ModalManager } from './ModalManager';
import { Portal } from './Portal';

export interface AlertButton {
  /**
   * Also the React key, so two buttons of one dialog need different texts.
   */
  text: string;
  onPress?(): void;
  /**
   * 'cancel' adds no style: the button keeps the main colour of `buttonText`.
   */
  style?: 'cancel' | StyleProp<TextStyle>;
}

interface AlertContent {
  /** The page that it belongs to. */
  page: string;
  /**
   * An empty string leaves the heading out.
   */
  title: string;
  content: ReactNode;
  /**
   * Shown in this order; the last one gets the `pressedByEnter` props.
   */
  buttons: AlertButton[];
}

/** Opens a dialog that only its buttons close; `removeAlert` takes it away by the key it gives. */
export function alert(title: string, content: ReactNode, buttons: AlertButton[], page = frontPage()): number {
  // The callback reads `key` after `Portal.add` has returned; run during that call, it would hit a
  // constant that has no value yet.
  const key: number = Portal.add(
    <AlertView {...{ title, content, buttons, page }} afterClose={() => removeAlert(key)} />,
    page,
  );
  return key;
}

/**
 * Cuts the dialog off without a fade and without calling a button's `onPress`. A key that is
 * already gone does nothing, so it may follow a press.
 */
export const removeAlert = (key: number) => Portal.remove(key);

const AlertView = observer(({ title, content, buttons, page, afterClose }: AlertContent & { afterClose(): void }) => {
  const [visible, setVisible] = useState(true);
  const isOver = ModalManager.useIsOver(page);
  const textId = useId();
  const press = ({ onPress }: AlertButton) => {
    // Hidden first, so the dialog goes even if `onPress` throws.
    setVisible(false);
    onPress?.();
  };
  return (
    // What belongs to no page has to be answered by whoever comes.
    <ModalLayer
      page={page}
      textId={textId}
      visible={visible && !(page && isOver)}
      style={styles.card}
      afterClose={afterClose}
    >
      {title !== '' && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      <ScrollView style={styles.body} contentContainerStyle={styles.bodyContent}>
        <Text id={textId} style={styles.content}>
          {content}
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        {buttons.map((button, index) => (
          <Pressable
            key={button.text}
            {...(index === buttons.length - 1 && pressedByEnter)}
            accessibilityRole="button"
            style={({ pressed }) => [styles.button, index > 0 && styles.nextButton, pressed && styles.pressed]}
            onPress={() => press(button)}
          >
            <Text style={[styles.buttonText, button.style !== 'cancel' && button.style]}>{button.text}</Text>
          </Pressable>
        ))}
      </View>
    </ModalLayer>
  );
});

const styles = StyleSheet.create({
  card: {
    width: 286,
    maxHeight: '80%',
    alignSelf: 'center',
    borderRadius: 10,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  title: {
    marginTop: 20,
    paddingHorizontal: 15,
    fontSize: 17,
    fontWeight: '600',
    textAlign: 'center',
    color: globalColors.titleColor,
  },
  body: { flexGrow: 0 },
  bodyContent: { paddingHorizontal: 20, paddingTop: 14, paddingBottom: 20, alignItems: 'center' },
  content: { fontSize: 15, lineHeight: 22, color: globalColors.contentColor, textAlign: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: 0.5, borderColor: globalColors.splitLine },
  button: { flex: 1, height: 48, justifyContent: 'center', alignItems: 'center' },
  nextButton: { borderLeftWidth: 0.5, borderColor: globalColors.splitLine },
  pressed: { backgroundColor: globalColors.backgroundColor },
  buttonText: { fontSize: 16, color: globalColors.mainColor },
});
