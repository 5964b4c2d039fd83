import { CampusModuleIndex } from '@feature/campus';
import { ClassesModuleIndex } from '@feature/classes';
import { ClockinModuleIndex } from '@feature/clockin';
import { CourseModuleIndex } from '@feature/course';
import { GoodsModuleIndex } from '@feature/goods';
import { LaunchModuleIndex } from '@feature/launch';
import { LoginModuleIndex } from '@feature/login';
import { MainModuleIndex } from '@feature/main';
import { NewsModuleIndex } from '@feature/news';
import { StudyModuleIndex } from '@feature/study';
import { TeacherModuleIndex } from '@feature/teacher';

/**
 * Every feature's registration, in the order of their names. Where two of them define the same text, picture or view, the
 * later one wins.
 */
const AppModules: (() => void)[] = [
  CampusModuleIndex,
  ClassesModuleIndex,
  ClockinModuleIndex,
  CourseModuleIndex,
  GoodsModuleIndex,
  LaunchModuleIndex,
  LoginModuleIndex,
  MainModuleIndex,
  NewsModuleIndex,
  StudyModuleIndex,
  TeacherModuleIndex,
];

for (const register of AppModules) register();
