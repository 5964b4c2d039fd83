import { NativeAction } from '@common/host/NativeAction';
import type { Configs } from './Configs';
import { ConfigType } from './ConfigType';
import { CommonSettingBean, CommunitySettingBean, CourseSettingBean, ProjectCommonSettingBean } from './settingBeans';

const GROUPS = [
  ConfigType.SYSTEM_WEB_CONFIG,
  ConfigType.PROJECT_COMMON_SETTING,
  ConfigType.OTHER_SETTING,
  ConfigType.POINT_INFO,
  ConfigType.COMMON_SETTING,
  ConfigType.COURSE_SETTING,
  ConfigType.APP_DOWNLOAD,
  'community_setting',
  'vip_setting',
];

/** The groups that the app itself fills when the host asks for a reduced configuration. */
export const builtInGroups = (): Configs =>
  NativeAction.isAppCompareStatus()
    ? {}
    : {
        project_common_setting: new ProjectCommonSettingBean(),
        common_setting: new CommonSettingBean(),
        course_setting: new CourseSettingBean(),
        community_setting: new CommunitySettingBean(),
      };

/** The groups that the server is asked for. */
export const configGroups = () => GROUPS.filter((group) => !(group in builtInGroups())).join(',');
