/*
 * Lists texts as rows in a `BottomSheet` and reports the index of the one pressed. It holds no
 * state, so closing the sheet is up to whoever handles `onChoose`.
 */
import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { BottomSheet } from './BottomSheet';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface SheetChoicesProps {
  title?: string;
  /**
   * The texts are also the React keys, so they must differ from each other.
   */
  options: string[];
  /** The one that is set off from the others. */
  cancel?: number;
  /**
   * An index like `cancel`, but without a default: left out, no row gets the main colour.
   */
  destructive?: number;
  /**
   * Called for the cancel row too. With three options and no `cancel` given, that row reports 2.
   */
  onChoose(index: number): void;
}

/** A sheet of words, one of which is chosen. It stays open. */
export const SheetChoices = ({
  title,
  options,
  cancel = options.length - 1,
  destructive,
  onChoose,
}: SheetChoicesProps) => (
  <BottomSheet title={title} style={styles.sheet}>
    {options.map((option, index) => (
      <Touchable
        key={option}
        style={[styles.option, index === cancel && styles.cancel]}
        onPress={() => onChoose(index)}
      >
        <Text style={[styles.text, index === destructive && styles.destructive]}>{option}</Text>
      </Touchable>
    ))}
  </BottomSheet>
);

/**
 * The sheet's darker ground shows through the rows' top margins and so draws the lines between
 * them.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: globalColors.splitLine },
  option: {
    height: 51,
    marginTop: 0.5,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#FDFDFD',
  },
  cancel: { marginTop: 4 },
  text: { fontSize: 14, color: globalColors.titleColor },
  destructive: { color: globalColors.mainColor },
});
