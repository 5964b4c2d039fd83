/*
 * Loads what the poster page shows, along one of two paths that the route's `punchClock` chooses.
 * Either path ends in the same fields, a list of posters and the picture of one code, so the page
 * can draw both alike.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { Gone } from '@common/network/failures';
import { ShareApi } from '@common/view/share/ShareApi';
import { ShareInfoBean } from '@common/view/share/ShareInfoBean';
import { observable, observableRef } from 'mobx';
import { ClockInShareBean } from '../bean/ClockInShareBean';

export class ShareStore {
  @observableRef accessor shareImages: ShareInfoBean[] = [];
  /** The poster in front. */
  @observable accessor page = 0;
  /** Of the link, or of the clock-in challenge. */
  @observable accessor base64Code = '';
  readonly isPunchClock: boolean;

  constructor(private readonly screen: ScreenProps<'share'>) {
    this.isPunchClock = Boolean(globalRouter.getParams(screen).punchClock);
  }

  /**
   * An arrow function, as the page hands it to the loader without the store and `this` would be
   * lost otherwise.
   */
  load = () => (this.isPunchClock ? this.loadClockInPoster() : this.loadShareTemplate());

  setPage(page: number) {
    this.page = page;
  }

  private async loadClockInPoster() {
    const reply = await ShareApi.clockInPosters(globalRouter.getParams(this.screen).id ?? 0);
    const { code_pic, template_img, ...poster } = mapRecord(ClockInShareBean, reply);
    // Leaves the list as it was, which is empty on a first load, and the page then shows its empty
    // state.
    if (!template_img) return;
    this.base64Code = code_pic;
    this.shareImages = [mapRecord(ShareInfoBean, { ...poster, cover_img: template_img })];
  }

  /** The school's posters, each for this link. */
  private async loadShareTemplate() {
    const { shareUrl: url = '', shareTitle: title, abstract: content } = globalRouter.getParams(this.screen);
    // Stops before either request, since both the code and the posters are made for the link.
    if (!url) throw new Gone('分享内容不存在');
    // Neither request waits for the other, and if one fails no field is changed.
    const [code, templates] = await Promise.all([ShareApi.loadShareTemplateCode(url), ShareApi.getShareTemplateList()]);
    this.base64Code = code?.base64 ?? '';
    const pictures = Array.isArray(templates) ? templates : [];
    // Two templates give two posters with the same title, link and text; only `cover_img` differs.
    this.shareImages = pictures.map(({ img }) => mapRecord(ShareInfoBean, { title, url, content, cover_img: img }));
  }
}
