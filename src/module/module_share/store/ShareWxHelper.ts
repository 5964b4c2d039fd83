/*
 * Chooses the card for the current route each time `config` is called. A page listed in `cards`
 * loads its own title, description and picture, a group's page loads only a link, and other pages
 * get the general card at once. Both kinds of load go through one `Latest`, so a slow answer for
 * an earlier page cannot replace the card of a later one.
 */
import { CommonApi } from '@common/api/CommonApi';
import { Latest } from '@common/helper/load/Latest';
import { mapRecord } from '@common/helper/load/mapRecord';
import { ShareWxBean, ShareWxType } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import type { RouteName } from '@common/navigation/routes';
import { quietly } from '@common/network/quietly';
import { ClassesApi } from '@feature/classes/api/ClassesApi';
import { ClockinApi } from '@feature/clockin/api/ClockinApi';
import { CourseApi } from '@feature/course/api/CourseApi';
import { GoodsApi } from '@feature/goods/api/GoodsApi';
import { GoodsDetailBean } from '@feature/goods/bean/GoodsDetailBean';
import { GroupApi } from '@feature/group/api/GroupApi';
import { GroupDetailBean } from '@feature/group/bean/GroupDetailBean';
import { invitationTo } from '@feature/group/store/invitation';
import { NewsApi } from '@feature/news/api/NewsApi';
import { TeacherApi } from '@feature/teacher/api/TeacherApi';

type Card = [title?: string, description?: string, picture?: string];

/** What the cards of these pages say, by the number of what the page shows. */
const cards: { [Name in RouteName]?: (id: number) => Promise<Card> } = {
  async goodsDetail(id) {
    const { goods, instruction, cover_img } = mapRecord(GoodsDetailBean, await GoodsApi.getGoodsDetail(id));
    return [goods, instruction, cover_img];
  },
  async clockinDetail(id) {
    const { title, cover_img } = await ClockinApi.getClockinDetail(id);
    return [title, '快来参加打开活动吧！', cover_img];
  },
  async courseDetail(id) {
    // A reply without `info` leaves title and picture undefined, and `shareItem` makes empty texts
    // of them.
    const { title, cover_img } = (await CourseApi.courseDetail(id))?.info ?? {};
    return [title, '我在这里发现了一门课程，快来看看吧~', cover_img];
  },
  async teacherDetail(id) {
    // The name and picture come from one reply and the introduction from another, so the card
    // waits for both.
    const [{ teacher }, { intro }] = await Promise.all([
      TeacherApi.getTeacherHeadInfo(id),
      TeacherApi.getTeacherDetailInfo(id),
    ]);
    // An empty `real_name` has to give way too, which `??` would not do: '' and 李老师 give 李老师.
    return [teacher?.real_name || teacher?.teacher_name, intro, teacher?.avatar];
  },
  async newsDetail(id) {
    const news = (await NewsApi.getNewsDetail(id)) as { title?: string; description?: string; thumb_img?: string };
    return [news.title, news.description, news.thumb_img];
  },
  async classesDetail(id) {
    const { name, cover_image } = (await ClassesApi.getClassesDetail(id))?.info ?? {};
    return [name, '我加入了这个班级，快来看看吧~', cover_image];
  },
};

/** Members of a group invite to it; all others pass on the link by which they came. */
async function linkToGroup(id: number) {
  const { is_join_group } = mapRecord(GroupDetailBean, await GroupApi.groupDetail(id));
  return is_join_group ? invitationTo(id) : '';
}

/** Whoever pays goes on to forward the page before. */
const excludeRoute = ['pay', 'payMiddle'];

/**
 * One for all calls of `config`: a new page can outdate the request of the page before only if
 * both go through the same object.
 */
const latest = new Latest();

/** Decides what WeChat's own menu forwards of the page in front. */
export class ShareWxHelper {
  static config() {
    const { name = '', params } = globalRouter.getCurrentRoute() ?? {};
    // Returns before `latest` is touched, so an answer still awaited for the page before may set
    // its card during the payment.
    if (excludeRoute.includes(name)) return;
    // Spreading makes an empty object of absent `params`, so that reading the numbers does not
    // throw.
    const { id, group_id = 0 } = { ...params } as { id?: number; group_id?: number };
    const load = cards[name as RouteName];
    // `shareItem` is handed over without its class, which works because it does not use `this`;
    // the same holds for `sharePage` below.
    if (load) return latest.run(() => quietly(() => load(Number(id))), ShareWxHelper.shareItem);
    if (name === 'groupDetail') {
      return latest.run(() => quietly(() => linkToGroup(group_id)), ShareWxHelper.sharePage);
    }
    // No request is started here that would outdate the earlier one, so it has to be dropped by
    // hand. Otherwise a course's late answer would replace the general card set on the next line.
    latest.drop();
    ShareWxHelper.sharePage();
  }

  private static sharePage(link = '') {
    // The general card carries the school's logo, or an empty text while the configuration has
    // none.
    const { mobile_logo = '' } = globalStore.configStore.configs.system_webConfig ?? {};
    NativeAction.shareWx({ ...new ShareWxBean(), mobile_logo, link }, CommonApi.getWechatSign);
  }

  private static shareItem([web_title = '', web_description = '', mobile_logo = '']: Card) {
    // Here `mobile_logo` holds the picture of the thing shown, not the school's logo, and the link
    // stays empty.
    const card = { share_type: ShareWxType.SPECIFY, web_title, web_description, mobile_logo, link: '' };
    NativeAction.shareWx(card, CommonApi.getWechatSign);
  }
}
