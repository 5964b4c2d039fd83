import { CampusModuleIndex } from '@feature/campus';
import { LaunchModuleIndex } from '@feature/launch';
import { LoginModuleIndex } from '@feature/login';
import { MainModuleIndex } from '@feature/main';
import { StudyModuleIndex } from '@feature/study';

/** Every feature's registration; where two of them define the same text, picture or view, the later one wins. */
const AppModules: (() => void)[] = [
  CampusModuleIndex,
  LaunchModuleIndex,
  LoginModuleIndex,
  MainModuleIndex,
  StudyModuleIndex,
];

for (const register of AppModules) register();
