/*
 * Shows the head of a course's page: prices, membership strip, title, dates with the number of
 * lessons, validity and, for types that `isFace` accepts, the end of enrolment and the place. The
 * course comes from `DetailContextContext`, so a provider with the loaded course must stand above;
 * without one the context's blank `CourseDetailInfo` would be drawn. Only the user's level and the
 * certificate flag come in as props.
 */
import { CourseTypeEnum, isFace } from '@common/enum/CourseType';
import { getTimeRange, schoolTime } from '@common/helper/value/date';
import { Picture, StyleSheet, Text } from '@common/ui';
import { SplitLine } from '@common/view/bar/SplitLine';
import { useContext } from 'react';
import { View } from 'react-native';
import { DetailContextContext } from './DetailContextContext';
import { PriceRow } from './PriceRow';
import { ValidityRow } from './ValidityRow';
import { VipStrip } from './VipStrip';

/** `vipName`: the user's own level. */
export function CourseHeadInfoView({ vipName, hasCertificate }: { vipName: string; hasCertificate?: boolean }) {
  const { courseData: course } = useContext(DetailContextContext);
  const { start_play_date, end_play_date, course_type } = course;
  // A start of 0 means that there is no date, and `MULTIPLE_CLASS` courses show none even if they
  // have one. With 12 periods the line is the range, a bar and 共12课时, or 共12课时 alone, since a
  // `false` child draws nothing.
  const isDated = start_play_date !== 0 && course_type !== CourseTypeEnum.MULTIPLE_CLASS;
  return (
    <View style={styles.block}>
      <PriceRow course={course} />
      <VipStrip vipName={vipName} />
      <View style={styles.titleRow}>
        {hasCertificate && <Picture source={globalImages.module_course_certificate} style={styles.certificate} />}
        <Text accessibilityRole="header" style={styles.title}>
          {course.title}
        </Text>
      </View>
      <Text style={styles.line}>
        {isDated && `${getTimeRange(start_play_date, end_play_date, true)} | `}共{course.total_periods}课时
      </Text>
      <ValidityRow course={course} />
      {isFace(course_type) && (
        <>
          <SplitLine style={styles.split} />
          <ItemInfo title="报名截止" content={schoolTime(course.enter_end_date, 'yyyy年MM月dd日 hh:mm')} />
          <ItemInfo
            title="开课地点"
            content={`${course.province_name}${course.city_name}${course.district_name}${course.address}`}
          />
        </>
      )}
    </View>
  );
}

/**
 * The label has a fixed width and the content takes the rest, so both rows line up and a long
 * address wraps within its own column.
 */
const ItemInfo = ({ title, content }: { title: string; content: string }) => (
  <View style={styles.info}>
    <Text style={styles.infoTitle}>{title}</Text>
    <Text style={styles.infoContent}>{content}</Text>
  </View>
);

/**
 * The certificate's `marginTop` centres it on the first line of the title: (24 - 18) / 2 = 3. It
 * has to follow a change of either height.
 */
const styles = StyleSheet.create({
  block: { padding: 15, backgroundColor: 'white' },
  titleRow: { marginTop: 12, flexDirection: 'row' },
  certificate: { width: 46, height: 18, marginTop: 3, marginRight: 6 },
  title: { flex: 1, fontSize: 17, fontWeight: '500', lineHeight: 24, color: globalColors.titleColor },
  line: { marginTop: 8, fontSize: 13, color: globalColors.supportColor },
  split: { marginVertical: 12 },
  info: { flexDirection: 'row', paddingVertical: 4 },
  infoTitle: { width: 66, fontSize: 13, lineHeight: 20, color: globalColors.supportColor },
  infoContent: { flex: 1, fontSize: 13, lineHeight: 20, color: globalColors.titleColor },
});
