import type { PageBean } from '@common/bean/commonBeans';
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import type { HttpEnvelope } from '@common/network/HttpResponse';
import { path } from '@common/network/path';
import type { checkUseCountKey, MISTAKESDATATYPE, PracticeModeKeyENUM, PractiseTypeEnum } from '../enum/practise';

type Id = number | string;

/** Collected questions are of this kind. */
const QUESTIONS = 3;
const waiting = { showLoading: true };

/** Requests about practice, papers, and the books of wrong and collected questions. */
export class PractiseApi {
  /** What the student practises for: the values chosen among the school's attributes. */
  static getUserAttr<Saved>() {
    return Http.get<Saved>('api/app/practice/userAttr', undefined, { goLoginAction: 'replace' });
  }

  static setUserAttr(attr_val_id: Id) {
    return Http.post('api/app/practice/userAttr', { attr_val_id });
  }

  /** The student's numbers, and the tree of chapters. */
  static async getData(query: { attr_val_id?: string } = {}) {
    const [topData, { data }] = await Promise.all([
      Http.get<unknown>('api/app/special/first', query),
      Http.load('api/app/special/second').params(query).originResponse().get<HttpEnvelope>(),
    ]);
    // Without a membership the chapters come beside a refusal.
    return { topData, bottomData: data?.error ?? data };
  }

  static getPaperList<Row>(query: { page: number; attr_val_id?: Id }) {
    return Http.get<PageBean<Row>>('api/app/practice/package', query);
  }

  static getPaperListDetail(id: number) {
    return Http.get<unknown>(path`api/app/practice/package/${id}`);
  }

  static paperVipDiscount<Level>(id: number) {
    return Http.get<Level[]>(path`api/app/practice/discount/${id}`);
  }

  static getPaperDetail(paper: { package_id: number; exam_id: number; report_id: number }) {
    return Http.post<unknown>('api/app/practice/exam', paper);
  }

  /** Opens a run: its number, or an empty list when there is nothing to practise. */
  static getReport(query: { type: number; [field: string]: Id | undefined }) {
    return Http.post<number | []>('api/app/practice/report', query);
  }

  static getRandomCard(query: { type: number; report_id: number; status: Id }) {
    return Http.post<unknown>('api/app/practice/scantron', query);
  }

  static getRandomQues(reportId: number, page: number) {
    return Http.get<unknown>(path`api/app/practice/question/${reportId}`, { page }, waiting);
  }

  static getRandomQuesAnalysis(query: { page: number; report_id: number; type: number }) {
    return Http.post<unknown>('api/app/practice/analysis', query, undefined, waiting);
  }

  static singleAnalysis(question_id: number, report_id: number) {
    return Http.post<object>('api/app/practice/getOneAnalysis', { question_id, report_id });
  }

  /** Hands a run in. */
  static quesSubmit(run: { id: number; answer_time: number }) {
    return changing(Http.post('api/app/practice/storeReport', run));
  }

  /** `is_sign`: 1 marks the question, 2 takes the mark away. */
  static quesSign(mark: { report_id: number; question_id: number; is_sign: 1 | 2 }) {
    return Http.post('api/app/practice/sign', mark, undefined, waiting);
  }

  static storeReportMode(report_id: number, mode: PracticeModeKeyENUM) {
    return Http.post('api/app/practise/storeReportMode', { report_id, mode });
  }

  static checkUserAnswerCount(type: checkUseCountKey) {
    return Http.get('api/app/question/checkUserAnswerCount', { type });
  }

  static quesFeedBack(report: { ques_id: number; error_type: string; error_description: string }) {
    return Http.post('api/app/question/error/record', report);
  }

  static getRecordList<Row>(query: { page: number; type: PractiseTypeEnum }) {
    return Http.post<PageBean<Row>>('api/app/practice/record', query);
  }

  static questionReportDetail(id: number) {
    return Http.get<unknown>(path`api/app/practice/detail/${id}`);
  }

  /** Courses that explain the questions of a paper. */
  static PackageCourse(reportId: number) {
    return Http.get<unknown>(path`api/app/practice/recommend/${reportId}`);
  }

  static getMistakeData(type: MISTAKESDATATYPE) {
    return Http.post<unknown>('api/app/myExam/errorRecord', { type });
  }

  /** Whether a wrong question leaves the book once it is answered right: 2 means yes. */
  static async getRemoveConfig() {
    const setting = await Http.get<{ auto_remove_qb_wrong: number }>('api/app/myExam/rightRemove');
    return Number(setting.auto_remove_qb_wrong);
  }

  static setRemoveConfig(auto_remove_qb_wrong: number) {
    return Http.post('api/app/myExam/rightRemove', { auto_remove_qb_wrong });
  }

  static ErrorCard(query: { type: MISTAKESDATATYPE; point_id?: number; exam_id?: number; practise_id?: number }) {
    return Http.post<unknown>('api/app/myExam/errorCard', query);
  }

  static removeError(ques_id: number) {
    return Http.post('api/app/myExam/quesRemove', { ques_id });
  }

  /** Counts an answer of the wrong-question book. */
  static ErrorCount() {
    return Http.post('api/app/question/error/setErrorCount');
  }

  static collectQuestion(ques_id: number) {
    return Http.post<unknown>('api/app/myExam/quesDetail', { ques_id }, undefined, waiting);
  }

  static getCollectionData() {
    return Http.get<unknown>('api/app/collect/quesByPoint', { type: QUESTIONS });
  }

  static clearCollection() {
    return Http.post('api/app/collect/quesClear', { type: QUESTIONS });
  }

  static collectCard(type_id = 0) {
    return Http.get<unknown>('api/app/collect/quesCard', { type: QUESTIONS, type_id });
  }

  /** How many questions there are of each type. `source`: 1 wrong, 2 undone, 3 all. */
  static getQuestionInfo(query: { source: number; attr_val_id?: string }) {
    return Http.get<unknown>('api/app/freedom/getQuestionInfo', query);
  }

  /** 2: ask whether to begin with the last rule, 1: begin with it. */
  static isExistRemedied() {
    return Http.get<number>('api/app/freedom/IsExistRemedied');
  }

  static getLastFreedRule() {
    return Http.get<unknown>('api/app/freedom/getLastFreedRule');
  }

  static freedomAdd(rule: object) {
    return Http.post<number>('api/app/freedom/add', rule);
  }
}
