/*
 * Lays out a campaign page for one tier: the header pictures, the way into the group, a sheet for
 * each course and a button back. The caller supplies pictures and course ids, while the words that
 * name the lessons come from `lessonTitles`. Pictures and titles are joined by position alone, so
 * both lists must keep the same order.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import { Fragment } from 'react';
import { lessonTitles } from '../store/lessonTitles';
import { CampaignPage } from './CampaignPage';
import { CampaignPicture, PictureButton } from './CampaignPicture';
import { clickGotoQCTip } from './CampaignQrPopup';
import { CoursePicture } from './CoursePicture';
import { TopicCard } from './TopicCard';

export interface TierCourse {
  /**
   * Picks the lesson titles, names the heading and serves as the React key, so two courses on a
   * page need different names.
   */
  name: keyof typeof lessonTitles;
  /**
   * Shared by the lessons of the course: whichever picture is pressed, the same id goes to
   * `CoursePicture`.
   */
  courseId: number;
  heading: Picture;
  /** All of them open the course. */
  lessons: Picture[];
}

interface TierPageProps {
  header: Picture;
  /** What the header says. */
  name: string;
  /**
   * Shown in this order. Within a sheet a line precedes each lesson but the first, so three
   * lessons get two lines.
   */
  courses: TierCourse[];
}

/**
 * Needs nothing from the props, so it stands outside the component and stays the same function
 * over renders.
 */
const joinGroup = () => clickGotoQCTip({ source: globalImages.module_Project_2023doubuleT_qc, name: '双十一福利群' });

/** What a tier of the Double 11 classes teaches. */
export const TierPage = ({ header, name, courses }: TierPageProps) => (
  <CampaignPage title="双11" color="#E8283C">
    <CampaignPicture source={header} name={name} />
    <CampaignPicture source={globalImages.module_Project_2023doubuleTqc_header2} name="双十一专享" />
    <CampaignPicture
      source={globalImages.module_Project_2023doubuleTqc_active1_BG}
      name="双十一福利群"
      style={styles.group}
    >
      <PictureButton
        source={globalImages.module_Project_2023doubuleTqc_active1_Btn}
        name="扫码进群"
        style={styles.join}
        onPress={joinGroup}
      />
    </CampaignPicture>
    {courses.map((course) => (
      <TopicCard key={course.name} heading={course.heading} name={course.name} style={styles.sheet}>
        {course.lessons.map((lesson, place) => (
          <Fragment key={lessonTitles[course.name][place]}>
            {place > 0 && (
              <CampaignPicture source={globalImages.module_Project_2023doubuleTqc_active2_line} style={styles.line} />
            )}
            <CoursePicture
              id={course.courseId}
              source={lesson}
              name={lessonTitles[course.name][place]}
              style={styles.lesson}
            />
          </Fragment>
        ))}
      </TopicCard>
    ))}
    <PictureButton
      source={globalImages.module_Project_2023doubuleTqc_bottom}
      name="返回"
      style={styles.back}
      onPress={() => globalRouter.goBack()}
    />
  </CampaignPage>
);

/**
 * The join button is pushed down by its top margin, inside the picture that holds it, so 150 has
 * to follow that picture if it changes.
 */
const styles = StyleSheet.create({
  group: { width: 347.5, alignItems: 'center' },
  join: { width: 135, marginTop: 150 },
  sheet: { width: '100%', marginTop: 25, paddingBottom: 20, borderRadius: 25, backgroundColor: 'white' },
  lesson: { width: 341, marginTop: 12.5 },
  line: { width: 341, marginTop: 5 },
  back: { width: 311, marginVertical: 25 },
});
