import type { PageBean } from '@common/bean/commonBeans';
import type { YesOrNoEnum } from '@common/enum/CommonEnums';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import { GroupApi } from '@feature/group/api/GroupApi';
import type { ClassesBean } from '../bean/ClassesBean';
import type { ClassesDetailBean } from '../bean/ClassesDetailBean';

type Entry = { id: number; name: string };

/** What the school sorts its classes by. */
export interface ClassAttributes {
  config?: { switch_sch_attr_classify: YesOrNoEnum; switch_sch_attr_grade: YesOrNoEnum };
  classifyData?: Entry[];
  gradeData?: Entry[];
}

/** Requests about the classes that the school sells. */
export class ClassesApi {
  static getClassesList(query: object) {
    return Http.get<PageBean<Partial<ClassesBean>>>('api/app/stateSchool/class/index', query);
  }

  static getClassifyAndGrade() {
    return Http.get<ClassAttributes>('api/app/systemSet/available/classifyAndGrad');
  }

  /** Nothing for a class that does not exist. */
  static getClassesDetail(id: number) {
    return Http.get<ClassesDetailBean | null>(path`api/app/stateSchool/class/show/${id}`);
  }

  static spellGroupInfo(id: number) {
    return GroupApi.offerFor('class', id);
  }
}
