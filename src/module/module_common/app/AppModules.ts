/*
 * Runs the registration of each listed feature, as a side effect of being imported, so that their
 * texts and views can be looked up by name once the import is done. The list is alphabetical, and
 * that order also decides between equal names: a text defined by both the course and the vip
 * feature ends up as the vip one. Pages are not part of this: AppRoutes gathers them separately,
 * and features such as demo, h5 and share appear there without an entry here. A new feature with
 * both therefore has to be added in both places.
 */
import { AddressModuleIndex } from '@feature/address';
import { AppDownloadModuleIndex } from '@feature/appdownload';
import { AppointmentModuleIndex } from '@feature/appointment';
import { AppointmentRecordModuleIndex } from '@feature/appointment_record';
import { CampusModuleIndex } from '@feature/campus';
import { CertificateModuleIndex } from '@feature/certificate';
import { ClassesModuleIndex } from '@feature/classes';
import { ClockinModuleIndex } from '@feature/clockin';
import { CommunicateModuleIndex } from '@feature/communicate';
import { CommunityModuleIndex } from '@feature/community';
import { CouponModuleIndex } from '@feature/coupon';
import { CourseModuleIndex } from '@feature/course';
import { DistributeModuleIndex } from '@feature/distribute';
import { GoodsModuleIndex } from '@feature/goods';
import { GroupModuleIndex } from '@feature/group';
import { HomeworkModuleIndex } from '@feature/homework';
import { IntegralModuleIndex } from '@feature/integral';
import { LaunchModuleIndex } from '@feature/launch';
import { LibraryModuleIndex } from '@feature/library';
import { LoginModuleIndex } from '@feature/login';
import { MainModuleIndex } from '@feature/main';
import { MessageModuleIndex } from '@feature/message';
import { MyClassesModuleIndex } from '@feature/myclasses';
import { NewsModuleIndex } from '@feature/news';
import { OrderModuleIndex } from '@feature/order';
import { PayModuleIndex } from '@feature/pay';
import { PeriodAppointmentModuleIndex } from '@feature/period_appointment';
import { PractiseModuleIndex } from '@feature/practise';
import { PromotionModuleIndex } from '@feature/promotion';
import { ScheduleModuleIndex } from '@feature/schedule';
import { SettingModuleIndex } from '@feature/setting';
import { SignModuleIndex } from '@feature/sign';
import { StudyModuleIndex } from '@feature/study';
import { StudyCardModuleIndex } from '@feature/study_card';
import { TeacherModuleIndex } from '@feature/teacher';
import { VipModuleIndex } from '@feature/vip';

/** Every feature's registration, by name. Where two of them define the same text or view, the later one wins. */
const AppModules: (() => void)[] = [
  AddressModuleIndex,
  AppDownloadModuleIndex,
  AppointmentModuleIndex,
  AppointmentRecordModuleIndex,
  CampusModuleIndex,
  CertificateModuleIndex,
  ClassesModuleIndex,
  ClockinModuleIndex,
  CommunicateModuleIndex,
  CommunityModuleIndex,
  CouponModuleIndex,
  CourseModuleIndex,
  DistributeModuleIndex,
  GoodsModuleIndex,
  GroupModuleIndex,
  HomeworkModuleIndex,
  IntegralModuleIndex,
  LaunchModuleIndex,
  LibraryModuleIndex,
  LoginModuleIndex,
  MainModuleIndex,
  MessageModuleIndex,
  MyClassesModuleIndex,
  NewsModuleIndex,
  OrderModuleIndex,
  PayModuleIndex,
  PeriodAppointmentModuleIndex,
  PractiseModuleIndex,
  PromotionModuleIndex,
  ScheduleModuleIndex,
  SettingModuleIndex,
  SignModuleIndex,
  StudyModuleIndex,
  StudyCardModuleIndex,
  TeacherModuleIndex,
  VipModuleIndex,
];

// The calls run one after another and nothing is awaited, so a registration has to finish its work
// before it returns. If one throws, the loop ends there: the features after it stay unregistered
// and the import itself fails.
for (const register of AppModules) register();
