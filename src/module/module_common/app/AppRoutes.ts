import type { RouteTable } from '@common/navigation/routes';
import { CommonRoutes } from '@common/routes';
import { PlayRoutes } from '@common/view/player/routes';
import { AddressRoutes } from '@feature/address/routes';
import { AppDownloadRoutes } from '@feature/appdownload/routes';
import { AppointmentRoutes } from '@feature/appointment/routes';
import { AppointmentRecordRoutes } from '@feature/appointment_record/routes';
import { CampusRoutes } from '@feature/campus/routes';
import { CertificateRoutes } from '@feature/certificate/routes';
import { ClassesRoutes } from '@feature/classes/routes';
import { ClockinRoutes } from '@feature/clockin/routes';
import { CommunicateRoutes } from '@feature/communicate/routes';
import { CommunityRoutes } from '@feature/community/routes';
import { CouponRoutes } from '@feature/coupon/routes';
import { CourseRoutes } from '@feature/course/routes';
import { DemoRoutes } from '@feature/demo/routes';
import { DistributeRoutes } from '@feature/distribute/routes';
import { GoodsRoutes } from '@feature/goods/routes';
import { GroupRoutes } from '@feature/group/routes';
import { H5Routes } from '@feature/h5/routes';
import { HomeworkRoutes } from '@feature/homework/routes';
import { IntegralRoutes } from '@feature/integral/routes';
import { LaunchRoutes } from '@feature/launch/routes';
import { LibraryRoutes } from '@feature/library/routes';
import { LoginRoutes } from '@feature/login/routes';
import { MainRoutes } from '@feature/main/routes';
import { MessageRoutes } from '@feature/message/routes';
import { MyClassesRoutes } from '@feature/myclasses/routes';
import { MygoldRoutes } from '@feature/mygold/routes';
import { NewsRoutes } from '@feature/news/routes';
import { OrderRoutes } from '@feature/order/routes';
import { PayRoutes } from '@feature/pay/routes';
import { PeriodAppointmentRoutes } from '@feature/period_appointment/routes';
import { PractiseRoutes } from '@feature/practise/routes';
import { ProjectPageRoutes } from '@feature/project_page/routes';
import { PromotionRoutes } from '@feature/promotion/routes';
import { ScheduleRoutes } from '@feature/schedule/routes';
import { SettingRoutes } from '@feature/setting/routes';
import { ShareRoutes } from '@feature/share/routes';
import { SignRoutes } from '@feature/sign/routes';
import { StudyRoutes } from '@feature/study/routes';
import { StudyCardRoutes } from '@feature/study_card/routes';
import { TeacherRoutes } from '@feature/teacher/routes';
import { VipRoutes } from '@feature/vip/routes';

/** Every feature's route table, the last name first; a later one wins for a name that two of them hold. */
export const AppRoutes: RouteTable = {
  ...ProjectPageRoutes,
  ...VipRoutes,
  ...TeacherRoutes,
  ...StudyCardRoutes,
  ...StudyRoutes,
  ...SignRoutes,
  ...ShareRoutes,
  ...SettingRoutes,
  ...ScheduleRoutes,
  ...PromotionRoutes,
  ...PractiseRoutes,
  ...PeriodAppointmentRoutes,
  ...PayRoutes,
  ...OrderRoutes,
  ...NewsRoutes,
  ...MyClassesRoutes,
  ...MygoldRoutes,
  ...MessageRoutes,
  ...MainRoutes,
  ...LoginRoutes,
  ...LibraryRoutes,
  ...LaunchRoutes,
  ...IntegralRoutes,
  ...HomeworkRoutes,
  ...H5Routes,
  ...GroupRoutes,
  ...GoodsRoutes,
  ...DistributeRoutes,
  ...DemoRoutes,
  ...CourseRoutes,
  ...CouponRoutes,
  ...CommunityRoutes,
  ...CommunicateRoutes,
  ...CertificateRoutes,
  ...ClockinRoutes,
  ...ClassesRoutes,
  ...CampusRoutes,
  ...AppointmentRecordRoutes,
  ...AppointmentRoutes,
  ...AppDownloadRoutes,
  ...AddressRoutes,
  ...CommonRoutes,
};

/** What the navigator shows: also the pages that belong to no feature. */
export const NavigatorRoutes: RouteTable = { ...AppRoutes, ...PlayRoutes };
