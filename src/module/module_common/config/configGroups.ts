import { NativeAction } from '@common/host/NativeAction';
import type { Configs } from './Configs';
import { CommonSettingBean, CommunitySettingBean, CourseSettingBean, ProjectCommonSettingBean } from './settingBeans';

const GROUPS: (keyof Configs)[] = [
  'system_webConfig',
  'project_common_setting',
  'other_setting',
  'point_info',
  'common_setting',
  'course_setting',
  'app_download',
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
