/*
 * Builds the action sheet for one comment and carries out what is chosen there. `showActionSheet`
 * compares the logged-in account with the comment's author to offer either deletion or a report.
 * Copying ends in a toast, a report opens another page, and a deletion asks first, sends its
 * request and then tells the list to refresh.
 */
import { CommonApi } from '@common/api/CommonApi';
import { showFailure } from '@common/helper/failure/showFailure';
import { copyText } from '@common/host/clipboard';
import { routeTo } from '@common/navigation/routeTo';
import { ifSilent } from '@common/network/failures';
import { showBottomModal, showConfirm, showToast } from '@common/ui/modal/dialogs';
import { ActionSheetModel } from './ActionSheetModel';
import { type CommentBean, CommentTypeEnun } from './CommentBean';

export { CommentTypeEnun as CommentType } from './CommentBean';

/** How addresses name what a comment is about. */
const CommentApiName: { [Type in CommentTypeEnun]?: string } = {
  [CommentTypeEnun.COURSE]: 'course',
  [CommentTypeEnun.TEACHER]: 'oto',
  [CommentTypeEnun.GOODS]: 'goods',
};

interface CommentActions {
  data: Pick<CommentBean, 'id' | 'uid' | 'content'>;
  type: CommentTypeEnun;
  /** Offers no copy. */
  hideCope?: boolean;
  /** Deletes in place of the common request. */
  onDelete?(): Promise<unknown>;
  onRefreshList?(): void;
}

/** What a user can do with one comment: copy it, delete an own one, report another's. */
export class CommentStore {
  constructor(private readonly comment: CommentActions) {}

  showActionSheet() {
    const { data, type, hideCope } = this.comment;
    const { isLogin, user_id } = globalStore.accountStore;
    // The labels are both the buttons and the keys of their handlers. String keys keep the order
    // of insertion, so the order here is the order on the sheet. Spreading `false` adds nothing,
    // which is how the copy entry drops out.
    const actions: Record<string, () => void> = {
      ...(!hideCope && { 复制: () => this.copy() }),
      ...(isLogin && user_id === data.uid
        ? { 删除: () => this.delete().catch(showFailure) }
        : { 举报: () => routeTo('tip', { id: data.id, type }) }),
      取消: () => undefined,
    };
    showBottomModal(<ActionSheetModel ButtonList={Object.keys(actions)} onButtonTap={(text) => actions[text]()} />);
  }

  private async copy() {
    showToast((await copyText(this.comment.data.content)) ? '复制成功' : '复制失败，请重试');
  }

  /**
   * Nothing is sent before the confirmation resolves; if it rejects, the method ends there and the
   * caller's `catch` passes the failure to `showFailure`.
   */
  private async delete() {
    const { data, type, onDelete, onRefreshList } = this.comment;
    await showConfirm({ message: '删除后，该内容将不再展示，是否确认？' });
    // `onDelete` returns a promise, so the common request goes out only when no `onDelete` was
    // given.
    const deletion = onDelete?.() ?? CommonApi.deleteComment({ type_name: CommentApiName[type] ?? '', id: data.id });
    // An ordinary refusal passes through this `catch` and skips the refresh below, so the list
    // stays as it is.
    await deletion.catch(ifSilent(() => onRefreshList?.()));
    onRefreshList?.();
  }
}
