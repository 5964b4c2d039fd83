/** The settings that hold when the host asks for a reduced configuration; 1 switches a feature on. */
export class ProjectCommonSettingBean {
  upload_path = 'uploads/';
  switch_class_module = 1;
  switch_crm_module = 1;
  switch_contract_schedule = 1;
  switch_package_course = 1;
  switch_offline_attend_mode = 1;
  switch_sch_attr_grade = 0;
  switch_sch_attr_classify = 1;
  switch_study_module = 0;
  switch_question_module = 1;
  class_homework_module = 1;
  switch_oto_module = 1;
  switch_coupon_module = 0;
  switch_spell_module = 1;
  switch_integral_module = 1;
  switch_goods_module = 1;
  switch_library_module = 1;
  switch_information_module = 1;
  switch_community_module = 1;
  switch_distribute_module = 1;
  switch_more_school = 1;
  switch_vip_module = 0;
  switch_take_module = 1;
}

export class CommonSettingBean {
  /** 1 asks for a picture captcha before a code is sent. */
  is_send_sms = 1;
  is_login_overtime = 1;
  login_overtime = 30;
  is_cross_school_buy = 1;
  /** Names of course and product types, by type. */
  course_name: Record<string, string> = {};
  /** 1 for each course type that the school offers. */
  course_open: Record<string, number> = {};
  teacher_student_number = 1;
  assistant_student_number = 0;
  system_color = '';
  customer_service_code = '';
  customer_service_link = '';
  encrypt = 0;
}

export class CourseSettingBean {
  audio_video_definition = 2;
  audio_video_encrypt = 1;
  is_cached = 1;
  recorded_response_event = 1;
}

export class CommunitySettingBean {
  is_open_class_group = 1;
  is_open_class_plate = 1;
  is_open_like_plate = 1;
}
