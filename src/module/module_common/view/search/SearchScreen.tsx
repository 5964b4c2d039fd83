/*
 * Puts a search field above either the results or the earlier searches with hints laid over them.
 * The SearchStore holds the typed and the submitted text and decides which part shows; this
 * component passes typing and presses to it. With `onSubmitText` the page draws no results of its
 * own for a submit: it hands the text over and goes back.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { itnFormat } from '@common/i18n/translations';
import { wrapWithBottomSafe } from '@common/navigation/WrapWithSafe';
import { globalImages } from '@common/res/globalImages';
import type { SEARCH_HISTORIES } from '@common/storage/StorageKeyConstant';
import { globalColors } from '@common/style/colors';
import { isWeb } from '@common/style/device';
import { asTyped, Picture, StyleSheet, Text, TextInput, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import { KeywordListView } from './KeywordListView';
import { SearchHistory } from './SearchHistory';
import { SearchStore, wordIn } from './SearchStore';
import { searchStyles } from './searchStyles';

interface SearchScreenProps {
  /** The record that keeps this page's earlier searches. */
  searchHistorySaveKey: (typeof SEARCH_HISTORIES)[number];
  searchMaxSaveLength?: number;
  /**
   * Names the field for screen readers as well.
   */
  inputPlaceHolder?: string;
  /** Typing asks for hints; they show with `needSearchKeyWordList`. */
  isOpenAutoSearch?: boolean;
  /**
   * Only decides whether hints are drawn; asking for them hangs on `isOpenAutoSearch`.
   */
  needSearchKeyWordList?: boolean;
  /** The results for a submitted text: a list that takes it as its query loads anew for another one. */
  renderContentList?(searchText: string): ReactNode;
  /** Takes the text in place of all results, and the page closes. */
  onSubmitText?(searchText: string): void;
}

/** A page's search: a field, the searches before, hints while typing, and the results. */
export const SearchScreen = observer(({ inputPlaceHolder = '请输入内容', ...props }: SearchScreenProps) => {
  const { searchHistorySaveKey, searchMaxSaveLength, isOpenAutoSearch, onSubmitText } = props;
  const store = usePageStore(() => new SearchStore(searchHistorySaveKey, searchMaxSaveLength, isOpenAutoSearch));
  // Browsers are left out, so the keyboard is put away on phones only.
  const hideKeyboard = () => !isWeb() && Keyboard.dismiss();
  const close = () => globalRouter.goBack();

  // Serves the keyboard's search key and the button beside the field, which reads search or cancel
  // by the same `isHintListShow`. Without a text to search it closes the page.
  const submit = () => {
    hideKeyboard();
    if (onSubmitText) {
      // Hands over the bare word: ' 李老师' becomes '李老师', and an empty field gives an empty text,
      // which still reaches the caller before the page closes.
      onSubmitText(wordIn(store.searchText));
      close();
    } else if (store.isHintListShow) store.searchPress();
    else close();
  };

  // An earlier search takes the same two ways as a typed one, but is passed on as it was kept.
  const pressHistory = (text: string) => {
    if (!onSubmitText) return store.keyHistoryPress(text);
    onSubmitText(text);
    close();
  };

  // The results are keyed by `repeats`, not by their text. Searching 代数 after 数学 keeps them
  // mounted and only passes the new text; searching 代数 once more changes the key and mounts them
  // afresh, so they load again.
  return wrapWithBottomSafe(
    <>
      <View style={searchStyles.bar}>
        <View style={searchStyles.field}>
          <Picture source={globalImages.module_common_search_icon} style={searchStyles.icon} />
          <TextInput
            {...asTyped}
            autoFocus
            accessibilityLabel={inputPlaceHolder}
            placeholder={inputPlaceHolder}
            placeholderTextColor={globalColors.supportColor}
            selectionColor={globalColors.mainColor}
            returnKeyType="search"
            returnKeyLabel={itnFormat('search')}
            value={store.searchText}
            onChangeText={(text) => store.onChangeText(text)}
            onSubmitEditing={submit}
            style={styles.input}
          />
          {store.isHintListShow && (
            <Touchable
              accessibilityLabel="清空"
              hitSlop={12}
              onPress={() => {
                // Emptying the field also brings the earlier searches back in place of the
                // results.
                store.onChangeText('');
                hideKeyboard();
              }}
            >
              <Picture source={globalImages.module_course_delete_small} style={styles.clear} />
            </Touchable>
          )}
        </View>
        <Touchable style={styles.button} onPress={submit}>
          <Text style={styles.buttonText}>{itnFormat(store.isHintListShow ? 'search' : 'cancel')}</Text>
        </Touchable>
      </View>
      {store.isCourseListShow ? (
        <Fragment key={store.repeats}>{props.renderContentList?.(store.submittedText)}</Fragment>
      ) : (
        <View style={styles.content}>
          <SearchHistory store={store} onPress={pressHistory} />
          {props.needSearchKeyWordList && store.isHintListShow && <KeywordListView store={store} />}
        </View>
      )}
    </>,
  );
});

/**
 * `minWidth: 0` lets the input shrink in browsers, where it would otherwise keep its own width and
 * push the clearing cross out. The button stretches to the bar's height for an easier touch.
 * `content` bounds the hints, which fill it absolutely and so leave the bar free.
 */
const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, height: 32, padding: 0, fontSize: 14, color: globalColors.titleColor },
  clear: { width: 14, height: 14 },
  button: { alignSelf: 'stretch', paddingLeft: 15, justifyContent: 'center' },
  buttonText: { fontSize: 15, color: globalColors.titleColor },
  content: { flex: 1, backgroundColor: 'white' },
});
