import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, number, text, userId } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

/** Which courses a list shows; all but the title go along with every request, and whatever else a link holds. */
export interface CourseListParams {
  title?: string;
  /** The entrance or tab that opened the list. */
  nav_id?: number;
  /** The block of the home page whose courses it shows. */
  recommend?: number;
  is_public?: number;
  course_type?: number;
  /** What members of a level study for nothing. */
  is_vip?: number;
  vip_id?: number;
}

declare module '@common/navigation/routes' {
  interface RouteParams {
    courseList: CourseListParams;
    courseClassifyList: CourseListParams;
    courseTypeList: CourseListParams;
    courseSearch: {};
    courseDetail: {
      id: number;
      /** Whose link or list led here. */
      promoter_id?: number;
      distribute_uid?: string;
      /** Opened to recommend the course instead of buying it. */
      fromPromotion?: boolean;
      /** Opened by a shared link, so there is no page to go back to. */
      share_source?: string;
      /** The kind of goods that the course is for those who share it. */
      dis_type?: number;
    };
    coursePackage: { title?: string; recommend?: number };
    packageCourseDetail: { id: number };
    periods: { title?: string; recommend?: number };
    classPackageDetail: { id: number };
    classPackageSearch: {};
    packageCourseSearch: {};
    /** A discount for several courses bought together, this one among them. */
    discountDetail: { course_id: number; discount_id: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

const courseList = {
  screen: screen('CourseListScreen'),
  title: 'courseList'.itn(),
  params: {
    title: text,
    nav_id: number,
    recommend: number,
    is_public: number,
    course_type: number,
    is_vip: number,
    vip_id: number,
  },
  takesMore: true,
};

export const CourseRoutes = publicPages({
  courseList: { ...courseList, path: 'course_list' },
  courseClassifyList: { ...courseList, path: 'course_classify_list' },
  courseTypeList: { ...courseList, path: 'course_type_list' },
  courseDetail: {
    screen: screen('CourseDetailScreen'),
    path: 'course_detail',
    title: 'courseDetail'.itn(),
    params: {
      id: number,
      promoter_id: number,
      distribute_uid: userId,
      fromPromotion: flag,
      share_source: userId,
      dis_type: number,
    },
  },
  courseSearch: { screen: screen('CourseSearchScreen'), path: 'course_search', title: 'courseSearch'.itn() },
  classPackageSearch: {
    screen: screen('ClassPackageSearchScreen'),
    path: 'class_package_search',
    title: 'classPackageSearch'.itn(),
  },
  packageCourseSearch: {
    screen: screen('PackageCourseSearchScreen'),
    path: 'package_course_search',
    title: 'packageCourseSearch'.itn(),
  },
  coursePackage: {
    screen: screen('PackageCourseListScreen'),
    path: 'course_package',
    title: 'coursePackage'.itn(),
    params: { title: text, recommend: number },
  },
  packageCourseDetail: {
    screen: screen('PackageCourseDetailScreenContainer'),
    path: 'course_package_detail',
    title: 'packageCourseDetail'.itn(),
    params: { id: number },
  },
  periods: {
    screen: screen('ClassPackageListScreen'),
    path: 'periods',
    title: 'periods'.itn(),
    params: { title: text, recommend: number },
  },
  classPackageDetail: {
    screen: screen('ClassPackageDetailScreenContainer'),
    path: 'periods_detail',
    title: 'classPackageDetail'.itn(),
    params: { id: number },
  },
  discountDetail: {
    screen: screen('DiscountDetailScreen'),
    path: 'discount_detail',
    title: 'discountDetail'.itn(),
    params: { course_id: number, discount_id: number },
  },
});
