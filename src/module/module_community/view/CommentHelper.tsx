/*
 * Opens a sheet for a comment and sees its text through to the school. Each popup builds a
 * `SendOnce` and gives it to `CommentInput`, whose button leads back to `submit`. The subject,
 * made of the post and the answered comment, ties together the draft, the open sheet and the
 * clean-up after sending. The caller receives the finished comment through `send`, built from the
 * user's own account without loading the list again.
 */
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { dropDraft, useDraft } from '@common/helper/keep/drafts';
import { listOf } from '@common/helper/load/listOf';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { BottomSheet, StyleSheet, TextInput } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { CommunityApi } from '../api/CommunityApi';
import type { CommentItemBean } from '../bean/postRecords';
import { RefreshKey } from '../enum/communityEnums';
import { CommunityPostHelper, CommunityRefreshKey } from '../store/refreshCommunity';

interface CommentPopup {
  /** The post, or the comment that is answered. */
  item: { post_id: number } | CommentItemBean;
  /** Who wrote that comment. */
  reply_name?: string;
  /** Gets the comment once the school has it. */
  send(comment: CommentItemBean): void;
}

/** By what is written there: a sheet may have been closed and opened again since its text was sent. */
const sheets = new Map<string, () => void>();

/** Lets the user say something about a post, or answer what another one said. */
export class CommentHelper {
  static ShowPopup({ item, reply_name, send }: CommentPopup) {
    if (!globalStore.accountStore.checkLogin()) return;
    const { post_id } = item;
    // An `id` is what marks the item as a comment. For the post itself pass a bare `post_id`: a
    // whole post record with an `id` would be taken for a comment.
    const reply_id = 'id' in item ? item.id : '';
    // 0 and '' give the same subject, so a comment the school lists with reply_id 0 finds the
    // draft written under ''. An answer to comment 12 on post 7 has the subject 'post 7 12'.
    const subjectOf = (answered: number | '') => `post ${post_id} ${answered || ''}`;
    const subject = subjectOf(reply_id);
    // Looks the sheet up when called, not now, so it closes the one opened last for this subject.
    const close = () => sheets.get(subject)?.();
    // Filled by `readRecords` and searched by `reload`; while it is empty, `reload` drops no
    // draft.
    let own: CommentItemBean[] = [];
    // The key names the post alone, so answers to different comments on one post share it. That is
    // why `reload` has to work out which draft was meant.
    const sending = new SendOnce({
      key: `comments on ${post_id}`,
      async readRecords() {
        const { user_id } = globalStore.accountStore;
        const comments = listOf<CommentItemBean>(await CommunityApi.postComment(post_id));
        // `Number` lets an id that arrives as text, such as '5', match the account's 5.
        own = comments.filter((comment) => Number(comment.user_id) === user_id);
        return own.map(({ id }) => id);
      },
      reload() {
        // It may have answered another comment than this one.
        const done = own.find(({ id }) => id === sending.foundRecord);
        if (done) dropDraft(subjectOf(Number(done.reply_id)), done.content);
        close();
        CommunityPostHelper.RefreshList();
        refreshPage(CommunityRefreshKey[RefreshKey.POSTDETAILKEY], true);
      },
    });
    const isHere = notePage();
    const submit = async (content: string) => {
      // The draft and the sheet go once the school has accepted the comment. A failure skips the
      // rest, so the text is still there for another try.
      const id = await sending.send(() => CommunityApi.sendComment({ post_id, reply_id, content }));
      dropDraft(subject, content);
      close();
      showToast('您的内容已经提交！');
      // When the send resolves without an id, the number of the record that was found stands in
      // for it.
      send(CommentHelper.getNewItem(id ?? Number(sending.foundRecord), content, item));
    };
    const fail = (failure: unknown) => {
      // The login has expired: its page must not lie below the sheet.
      if (!isHere()) close();
      showFailure(failure);
    };
    // Opening the same subject again replaces the entry, which is what `close` relies on.
    sheets.set(
      subject,
      showBottomModal(
        <CommentInput
          subject={subject}
          placeholder={reply_name ? `回复 @${reply_name}` : '说点什么吧...'}
          sending={sending}
          onSubmit={(content) => sending.run(() => submit(content)).catch(fail)}
        />,
        { isListenerKeybord: true },
      ),
    );
  }

  /** The comment as the school will send it. */
  static getNewItem(id: number, content: string, item: CommentPopup['item']): CommentItemBean {
    const { user_id, userInfo } = globalStore.accountStore;
    // `answered` is false for the post itself, which gives reply_id 0 and reply null. For comment
    // 12 it gives reply_id 12 and a short record of who wrote it.
    const answered = 'id' in item && { id: item.id, user_id: item.user_id, username: item.username };
    return {
      id,
      content,
      user_id,
      username: userInfo.nickname,
      post_id: item.post_id,
      reply_id: answered ? answered.id : 0,
      reply: answered || null,
    };
  }
}

interface CommentInputProps {
  subject: string;
  placeholder: string;
  sending: SendOnce;
  onSubmit(content: string): void;
}

const CommentInput = observer(({ subject, placeholder, sending, onSubmit }: CommentInputProps) => {
  // Kept under the subject, so each answered comment has its own unfinished text.
  const [content, setContent] = useDraft(subject, '');
  // The button shows the notice of `sending` and falls back to 发送 when there is none. The field is
  // locked while sending runs, so the text cannot drift from what was sent, and a press with an
  // empty text does nothing.
  const { isRunning, notice = '发送' } = sending;
  return (
    <BottomSheet button={{ text: notice, isBusy: isRunning, onPress: () => content && onSubmit(content) }}>
      <TextInput
        multiline
        autoFocus
        editable={!isRunning}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={globalColors.supportColor}
        value={content}
        onChangeText={setContent}
        style={styles.input}
      />
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  input: {
    height: 100,
    margin: 15,
    marginBottom: 5,
    padding: 12,
    borderRadius: 8,
    fontSize: 15,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
});
