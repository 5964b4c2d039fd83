import type { UserInfoBean } from '@common/account/UserInfoBean';
import type {
  AreaBean,
  AttributeBean,
  ComplaintTag,
  PageBean,
  PickedFile,
  UploadedFile,
} from '@common/bean/commonBeans';
import type { OTOTokenInfo, StudentRoom, VideoParams } from '@common/bean/playBeans';
import type { Configs } from '@common/config/Configs';
import type { OauthConfigBean } from '@common/config/OauthConfigBean';
import type { ShareAvailableBean } from '@common/config/ShareAvailableBean';
import type { ModuleTypeEnum } from '@common/enum/CommonEnums';
import { changing } from '@common/ground/ground';
import type { WechatSignature } from '@common/host/weChatMenu';
import { Http } from '@common/network/Http';
import type { RequestOptions } from '@common/network/HttpRequest';
import { path } from '@common/network/path';

/** Requests that many features share. */
export class CommonApi {
  /** `keys`: the groups' names with commas between them. */
  static getConfigs(keys: string) {
    return Http.get<Configs>(path`api/app/config/${keys.split(',')}`);
  }

  static configAvailable<Setting>(key: string) {
    return Http.get<Setting>(path`api/app/systemSet/available/${key}`);
  }

  static oauthConfig() {
    return CommonApi.configAvailable<OauthConfigBean>('oauthConfig');
  }

  static shareConfig() {
    return CommonApi.configAvailable<ShareAvailableBean>('shareConfig');
  }

  /** `extra`: the picture captcha, where the school wants one. */
  static sendSmsCode(
    mobile: string,
    sms_type: string,
    extra: { captcha?: string; key?: string } = {},
    options?: RequestOptions,
  ) {
    return Http.post('api/app/smsCode', { mobile, sms_type, ...extra }, undefined, options);
  }

  static getUserInfo() {
    return Http.get<UserInfoBean>('api/app/userInfo?');
  }

  static getArea(id: number) {
    return Http.get<AreaBean[]>(path`api/app/sonArea/${id}`);
  }

  static getAttrs(moduleType: ModuleTypeEnum) {
    return Http.get<AttributeBean[]>(path`api/app/attribute/${moduleType}`);
  }

  /** What WeChat's script asks of the page it runs in. A page does without: nobody is told of a refusal. */
  static getWechatSign(url = window.location.href) {
    return Http.post<WechatSignature>('api/app/getWechatSign', { url }, undefined, { isQuiet: true });
  }

  /** `token`: of a login that is not saved yet. */
  static uploadImage(file: PickedFile, token?: string) {
    return Http.load('api/app/public/img').body({ file }).formData().options({ token }).post<UploadedFile>();
  }

  static uploadFile(file: PickedFile, options?: RequestOptions) {
    return Http.load('api/public/file').body({ file }).formData().options(options).post<UploadedFile>();
  }

  /** Nothing is sent, and nothing returned, without files. */
  static uploadImages(files: PickedFile[] = [], options?: RequestOptions) {
    if (files.length === 0) return undefined;
    const form = new FormData();
    for (const file of files) form.append('file[]', file as File);
    return Http.load('api/app/public/images').body(form).formData().options(options).post<UploadedFile[]>();
  }

  static TipList() {
    return Http.get<ComplaintTag[]>('api/app/complaint/tags');
  }

  static TipSubmit(complaint: { type: number; type_id: number; tag: number; reason: string }) {
    return Http.post('api/app/complaint', complaint);
  }

  static deleteComment({ type_name, id }: { type_name: string; id: number }) {
    return changing(Http.delete(path`api/app/${type_name}/comment/${id}`));
  }

  /** Gives the favourite's id. */
  static AddCollect(favourite: { ques_id: number; type: number }) {
    return Http.post<number>('api/app/collect', favourite);
  }

  static cancelCollect(collectId: number, type: number) {
    return Http.put(path`api/app/collect/cancel/${collectId}/${type}`);
  }

  /** Courses whose names hold the keywords, for the hints under the search bar. */
  static getSearchList(limit: number, page: number, keywords: string) {
    return Http.get<PageBean<{ title: string }>>('api/app/courseBasis', { limit, page, course_type: 0, keywords });
  }

  /** `type`: "1" courses, "3" teachers, "4" goods, "5" course packages, "6" class-hour packages, "7" classes. */
  static getList<Row>(page: number, type: string, keywords: string) {
    return Http.get<PageBean<Row>>('api/app/search', { type, keywords, page });
  }

  /** The room of a one-to-one lesson, for the phone's player. */
  static getLiveRoomCode(id: number | string) {
    return Http.get<OTOTokenInfo>(path`api/app/oto/getLiveRoomCode/${id}/1`);
  }

  /** The same room as a web page. */
  static getWebLiveRoomCode(id: number) {
    return Http.get<{ web_url: string }>(path`api/app/oto/getLiveRoomCode/${id}/0`, undefined, { showLoading: true });
  }

  static getAppStudentRoomCode(
    chapter_id: number | string,
    periods_id: number | string,
    type = 1,
    arrange_id?: number | '',
    meeting_id?: number,
  ) {
    const lesson = { chapter_id, periods_id, type, arrange_id, meeting_id };
    return Http.post<StudentRoom>('api/app/appStudentRoomCode', lesson);
  }

  /** Fails where the user may not enter the room. */
  static getPcRoomCode(course_id: number, chapter_id: number, query?: object, options?: RequestOptions) {
    const url = path`api/app/getPcRoomCode/course_id=${course_id}/chapter_id=${chapter_id}`;
    return Http.get<{ web_url?: string } | null>(url, query, options);
  }

  /** Where the user stopped watching, in seconds. */
  static getStartTime(videoId: number) {
    return Http.get<number | ''>(path`api/app/video/time/${videoId}`, undefined, { isQuiet: true });
  }

  /** What plays a recorded lesson: browsers take the address, phones the id and the token. */
  static getVideoParams(chapterId: number, courseId: number) {
    // Without a login there is nothing to come back to.
    const options = { goLoginAction: 'replace' } as const;
    return Http.get<VideoParams>(path`api/app/getPlayToken/chapter_id=${chapterId}/course_id=${courseId}`, {}, options);
  }

  static rememberVedioTime(watched: { chapter_id: number; time: number; current_time: number }) {
    return Http.post('api/app/remember/video/time', watched, undefined, { isQuiet: true, outlivesPage: true });
  }

  static getAppCoursePlayBack(
    course_basis_id: number,
    course_periods_id: number,
    total_time: number,
    last_time: number,
    current_time: number,
  ) {
    return CommonApi.playBack({ course_basis_id, course_periods_id, total_time, last_time, current_time });
  }

  static playBack(watched: object) {
    return Http.post('api/app/course/playBack', watched);
  }

  static groupShare(groupId: number) {
    return Http.get<{ share_url: string }>(path`api/app/spell/group/share/${groupId}`);
  }
}
