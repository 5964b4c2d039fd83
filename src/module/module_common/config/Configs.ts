import type {
  CommonSettingBean,
  CommunitySettingBean,
  CourseSettingBean,
  ProjectCommonSettingBean,
} from './settingBeans';

/** The configuration as the server sends it, group by group; any of it may be missing. */
export interface Configs {
  system_webConfig?: { mobile_login_logo?: string; web_ico?: string; mobile_logo?: string };
  project_common_setting?: Partial<ProjectCommonSettingBean> & { switch_cert_module?: number };
  other_setting?: { price_svg?: string; h5_address?: string; app_download_on?: number; logistics_switch?: number };
  point_info?: { point_name?: string };
  common_setting?: Partial<CommonSettingBean>;
  course_setting?: Partial<CourseSettingBean>;
  app_download?: {
    app_name?: string;
    app_logo?: string;
    app_slogan?: string;
    h5_banner_open?: number;
    download_type?: number;
    landing_url?: string;
    ios_url?: string;
    android_url?: string;
  };
  community_setting?: Partial<CommunitySettingBean>;
  /** `switch_state`: 2 for a school without memberships; `treaty_state`: 1 shows the agreement, which is HTML. */
  vip_setting?: { switch_state?: number; not_vip_icon?: string; treaty_state?: number; treaty_content?: string };
}
