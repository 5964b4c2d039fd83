declare module '@common/navigation/routes' {
  interface RouteParams {
    study: {};
    studyPictureCourse: { chapter_id: number; content: string };
    /** `class_id`: of the class whose course it is, with `isClassCourse`. */
    studyDetail: { course_id: number; title?: string; isClassCourse?: boolean; class_id?: number };
  }
}

export {};
