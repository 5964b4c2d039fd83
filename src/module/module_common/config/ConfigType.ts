/** The server's configuration groups. */
export const ConfigType = {
  SYSTEM_WEB_CONFIG: 'system_webConfig',
  PROJECT_COMMON_SETTING: 'project_common_setting',
  OTHER_SETTING: 'other_setting',
  POINT_INFO: 'point_info',
  COMMON_SETTING: 'common_setting',
  COURSE_SETTING: 'course_setting',
  APP_DOWNLOAD: 'app_download',
  SHARE: 'share',
  OAUTH_LOGIN: 'oauth_login',
} as const;
