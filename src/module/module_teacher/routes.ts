/*
 * Declares the teacher list, detail and search pages, with their typed parameters and their paths,
 * all wrapped by `publicPages`. The screens come from a dynamic import of `screens.ts`.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, text } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

/**
 * Extends the shared `RouteParams`; the names must match the keys of `TeacherRoutes`.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `recommend`: the block of the home page whose teachers are listed; `title`: its name. */
    teacher: { recommend?: string; title?: string };
    /**
     * The detail screen falls back to 0 when the address holds no id.
     */
    teacherDetail: { id: number };
    teacherSearch: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const TeacherRoutes = publicPages({
  teacher: {
    screen: screen('TeacherScreen'),
    path: 'teacher',
    title: 'teacher'.itn(),
    params: { recommend: text, title: text },
  },
  teacherDetail: {
    screen: screen('TeacherDetailScreen'),
    path: 'teacher_detail',
    title: 'teacherDetail'.itn(),
    params: { id: number },
  },
  teacherSearch: { screen: screen('TeacherSearchScreen'), path: 'teacher_search', title: 'teacherSearch'.itn() },
});
