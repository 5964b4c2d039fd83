import { createContext } from 'react';
import { CourseDetailInfo } from '../../bean/CourseDetailInfo';

/** What a course's page tells the pieces on it. */
export const DetailContextContext = createContext({ courseData: new CourseDetailInfo(), isVipUser: false });
