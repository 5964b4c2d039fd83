/*
 * Holds a draft post from its first keystroke until the school has it. The page's parameters
 * settle the kind of post, the setters fill in the draft, and `getPlate` offers the plates the
 * user may write in. `onSubmit` checks that the post is complete and then hands `send` to one
 * `SendOnce`, which is kept for the life of the store.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import type { ScreenProps } from '@common/navigation/routes';
import { bothEnds } from '@common/network/pages';
import { Upload } from '@common/view/upload/Upload';
import { observable, observableRef } from 'mobx';
import { CommunityApi } from '../api/CommunityApi';
import { isAllowed, type PlateBean } from '../bean/groupRecords';
import { CommunityPostType, GroupType } from '../enum/communityEnums';
import { CommunityPostHelper } from './refreshCommunity';

/** A post that is being written. */
export class CommunityPostStore {
  readonly type: CommunityPostType;
  readonly groupId: number;
  /** Posts of a class have no title. */
  readonly hasTitle: boolean;
  @observable accessor title = '';
  @observable accessor content = '';
  /** Those that the user may write in. */
  @observableRef accessor plates: PlateBean[] = [];
  /** 0 for none. */
  @observable accessor plate_id = 0;
  /** What the school calls the uploaded files. */
  @observableRef accessor resources: string[];
  readonly upload = new Upload();
  readonly sending: SendOnce;

  constructor(screen: ScreenProps<'communityPost'>) {
    const { type, groupType, groupId = 0, files = [] } = globalRouter.getParams(screen);
    this.type = type ?? CommunityPostType.IMAGE;
    this.groupId = groupId;
    this.hasTitle = groupType === GroupType.COMMUNITY;
    // Files handed over by the page count at once as resources, so `showBtn` can be satisfied
    // without a call to `setResources`.
    this.resources = listOf(files);
    const group_type = this.hasTitle ? GroupType.COMMUNITY : GroupType.CLASSES;
    this.sending = new SendOnce({
      key: `post ${group_type}`,
      async readRecords() {
        const own = await bothEnds((page) => CommunityApi.getMyPost(page, { group_type, tab: 'new' }));
        // A record whose id is 0 or absent is listed under its post_id.
        return own.map(({ id, post_id }) => id || post_id);
      },
      reload: CommunityPostHelper.RefreshList,
    });
  }

  /**
   * Arrow fields such as this one keep `this` when passed on as handlers; `selectPlate` is a plain
   * method and must be called on the store.
   */
  setTitle = (title: string) => {
    this.title = title;
  };

  setContent = (content: string) => {
    this.content = content;
  };

  setResources = (resources: string[]) => {
    this.resources = resources;
  };

  selectPlate(id: number) {
    this.plate_id = id;
  }

  /** Whether the post is complete. */
  get showBtn() {
    const isWritten = this.content && (this.title || !this.hasTitle);
    return Boolean(this.plate_id && isWritten && this.resources.length > 0);
  }

  /**
   * An incomplete post is dropped without a message, while an obstacle of the upload is told to
   * the user.
   */
  onSubmit() {
    if (!this.showBtn) return;
    if (this.upload.obstacle) return showToast(this.upload.obstacle);
    return this.sending.run(() => this.send()).catch(showFailure);
  }

  async getPlate() {
    const plates = await CommunityApi.getCommunityPlate(this.hasTitle ? this.groupId : '');
    this.plates = plates.filter(({ who_can_post }) => isAllowed(who_can_post));
    // A plate already chosen survives a second load. If plates 4 and 9 arrive and 9 alone is
    // allowed, 9 is chosen; if none is allowed it stays 0 and `showBtn` is false.
    this.plate_id ||= this.plates[0]?.id ?? 0;
  }

  private async send() {
    // Noted before the wait, because the user may leave while the post is on its way, and `goBack`
    // would then close some other page.
    const isHere = notePage();
    const post = {
      title: this.hasTitle ? this.title : '',
      content: this.content,
      resource_type: this.type,
      group_id: this.groupId,
      resources: this.resources,
      plate_id: this.plate_id,
    };
    // A failure leaves here for the catch in `onSubmit`: no toast, no reload, and the page stays
    // open with its text.
    await this.sending.send(() => CommunityApi.postSubmit(post));
    showToast('您的内容已经提交');
    CommunityPostHelper.RefreshList();
    if (isHere()) globalRouter.goBack();
  }
}
