import type { PageBean } from '@common/bean/commonBeans';
import { mapRecords } from '@common/helper/load/mapRecord';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import { type ExamCondition, type ExamDetail, type ExamPaper, ExamRecord, type MineExam } from '../bean/examRecords';

export class ExamApi {
  /** `status`: 0 all, 1 to take, 2 being marked, 3 done, 4 over. `is_hidden`: 1 leaves out what cannot be taken yet. */
  static getMineExam(status: number, is_hidden: number, page: number) {
    return Http.get<PageBean<Partial<MineExam>>>('api/app/test/userTest', { status, is_hidden, page });
  }

  static getExamDetail(examId: number) {
    return Http.get<ExamDetail>(path`api/app/test/entranceTest/${examId}`);
  }

  static getReport(report_id: number) {
    return Http.get<unknown>('api/app/testDetail/getTestReport', { report_id });
  }

  /** The attempts that the student has handed in. Some schools list the open one as well. */
  static async getTestRecrod(test_id: number) {
    const attempts = await Http.get<unknown>('api/app/testDetail/getTestReportRecord', { test_id });
    return mapRecords(ExamRecord, attempts).filter(({ submit_time }) => submit_time > 0);
  }

  static getExamCondition(examId: number, courseId: number) {
    return Http.get<ExamCondition>(path`api/app/test/doTest/${examId}/${courseId}`);
  }

  /** Begins an attempt, and gives its number. */
  static createReport(test_id: number) {
    return Http.post<number>('api/app/practice/report', { type: 7, test_id, data_type: 2 });
  }

  /** An attempt's paper with the answers. */
  static getExamReport(reportId: number) {
    return Http.get<ExamPaper>(path`api/app/testDetail/report/${reportId}`);
  }

  static getExamCert(examId: number) {
    return Http.get<{ cert?: { cert_name: string; cert_url: string }[] }>(path`api/app/test/cert/${examId}`);
  }
}
