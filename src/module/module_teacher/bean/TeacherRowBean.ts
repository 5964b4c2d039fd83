/** A teacher as lists show it; they come from several sources, which name the same things in two ways. */
export class TeacherRowBean {
  teacher_id = 0;
  id = 0;
  is_invite_teacher = 0;
  real_name = '';
  teacher_name = '';
  avatar = '';
  photo = '';
  marketing_language = '';
  introduction = '';
  level = '';
  level_name = '';

  getId() {
    return this.teacher_id || this.id;
  }
}
