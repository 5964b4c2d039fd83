/*
 * Shows a school as a row that does one of two things when pressed. Visiting switches the app to
 * the school and leaves the page at once; registering just marks the school as chosen, and
 * RegisterBar confirms it.
 */
import type { CampusBean } from '@common/school/CampusBean';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { chooseSchool, visitSchool } from '../store/chooseSchool';
import { SchoolName } from './SchoolName';

interface CampusViewProps {
  data: CampusBean;
  isFromRegister: boolean;
  /**
   * Matters for visiting alone, where the last row closes the list with a line.
   */
  isLastItem: boolean;
}

/** A school to choose. */
export const CampusView = observer(({ data, isFromRegister, isLastItem }: CampusViewProps) => {
  const { campusStore } = globalStore;
  if (!isFromRegister) {
    return (
      <Touchable style={[styles.row, styles.visit, isLastItem && styles.last]} onPress={() => visitSchool(data)}>
        <SchoolName school={data} />
        <Picture source={globalImages.module_common_ic_arrow_right} style={styles.arrow} />
      </Touchable>
    );
  }
  // Compares ids, not objects, so the mark also holds when a reload has replaced the rows.
  const isChosen = data.id === campusStore.registerCurrentSchool.id;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={[styles.row, styles.register, isChosen && styles.chosen]}
      onPress={() => chooseSchool(data)}
    >
      <SchoolName school={data} isChosen={isChosen} />
      {isChosen && <Picture source={globalImages.module_campus_gou_icon} style={styles.mark} />}
    </Touchable>
  );
});

/**
 * Visiting rows draw just their upper line, so that neighbours don't double it.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: 15, flexDirection: 'row', alignItems: 'center', borderColor: '#E6E6E6' },
  visit: { height: 50, borderTopWidth: 1 },
  last: { borderBottomWidth: 1 },
  arrow: { width: 6, height: 10 },
  register: { height: 44, marginBottom: 12, paddingHorizontal: 12, borderWidth: 1, borderRadius: 5 },
  chosen: { backgroundColor: 'rgba(252,86,35,.1)' },
  mark: { width: 24, height: 24 },
});
