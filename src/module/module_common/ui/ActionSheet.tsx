import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { BottomSheet } from './BottomSheet';
import { showBottomModal } from './modal/dialogs';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface ActionSheetOptions {
  options: string[];
  title?: string;
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

/** A sheet of choices that slides up from the bottom; `onChoose` gets the place of the pressed one. */
function showActionSheetWithOptions(
  { options, title, cancelButtonIndex, destructiveButtonIndex }: ActionSheetOptions,
  onChoose: (index: number) => void,
) {
  const choose = (index: number) => {
    close();
    onChoose(index);
  };
  const close = showBottomModal(
    <BottomSheet title={title} style={styles.sheet}>
      {options.map((option, i) => (
        <Touchable
          key={option}
          style={[styles.option, i === cancelButtonIndex && styles.cancel]}
          onPress={() => choose(i)}
        >
          <Text style={[styles.text, i === destructiveButtonIndex && styles.destructive]}>{option}</Text>
        </Touchable>
      ))}
    </BottomSheet>,
  );
}

export const ActionSheet = { showActionSheetWithOptions };

const styles = StyleSheet.create({
  sheet: { backgroundColor: globalColors.backgroundColor },
  option: { height: 50, marginTop: 0.5, justifyContent: 'center', alignItems: 'center', backgroundColor: 'white' },
  cancel: { marginTop: 6 },
  text: { fontSize: 16, color: globalColors.titleColor },
  destructive: { color: globalColors.mainColor },
});
