/*
 * Turns four flags into an array of keyed pictures, in the fixed order coupon, discount, group,
 * certificate. A flag that is missing or not 1 leaves `false` in its place, which React skips, so
 * the array has four entries whatever shows and its length does not count the tags.
 */
import { ImageExt, StyleSheet } from '@common/ui';

/**
 * Each flag is optional, so a bean that carries only some of them fits too.
 */
interface Offers {
  is_has_coupon?: number;
  is_discount?: number;
  is_join_spell?: number;
  is_has_cert?: number;
}

/** The pictures before the title of a course or class. */
export const courseTags = ({ is_has_coupon, is_discount, is_join_spell, is_has_cert }: Offers) => [
  is_has_coupon === 1 && <ImageExt key="coupon" source={globalImages.module_course_ic_tag_coupon} style={styles.tag} />,
  is_discount === 1 && (
    <ImageExt key="discount" source={globalImages.module_course_ic_tag_discount} style={styles.tag} />
  ),
  is_join_spell === 1 && (
    <ImageExt key="group" source={globalImages.module_course_ic_tag_assemble} style={styles.tag} />
  ),
  is_has_cert === 1 && (
    <ImageExt key="cert" source={globalImages.module_course_certificate} style={styles.certificate} />
  ),
];

const styles = StyleSheet.create({ tag: { width: 17.5, height: 16 }, certificate: { width: 46, height: 18 } });
