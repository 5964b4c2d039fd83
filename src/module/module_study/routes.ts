declare module '@common/navigation/routes' {
  interface RouteParams {
    studyPictureCourse: { chapter_id: number; content: string };
  }
}

export {};
