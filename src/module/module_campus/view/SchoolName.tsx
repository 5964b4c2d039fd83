/*
 * Puts `value` in brackets before `school` on one line of text and recolours both when `isChosen`
 * is set; the nested text needs the override too, because its own style sets a colour.
 */
import type { CampusBean } from '@common/school/CampusBean';
import { StyleSheet, Text } from '@common/ui';

/** A school with its district. */
export const SchoolName = ({ school, isChosen }: { school: CampusBean; isChosen?: boolean }) => (
  <Text numberOfLines={1} style={[styles.name, isChosen && chosen]}>
    <Text style={[styles.district, isChosen && chosen]}>[{school.value}]</Text>
    {school.school}
  </Text>
);

const styles = StyleSheet.create({
  name: { flex: 1, fontSize: 16, color: globalColors.titleColor },
  district: { fontSize: 16, color: globalColors.supportColor },
});
const chosen = { color: globalColors.mainColor };
