/*
 * Shows the goals of the categories passed on by tagScreen, group by group, and saves the chosen
 * codes as one comma-separated text. The choice starts from the user's earlier tags as far as they
 * are offered here. Saving needs a goal from each group, then refreshes the home page's list and
 * takes both goal pages off the stack.
 */
import { MainApi } from '@common/api/MainApi';
import { INDEXSCREEN_REFRESH } from '@common/event/eventNames';
import { refreshList } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import type { ScreenProps } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { TagChoice } from '../view/TagChoice';

/** Back to where the goals were asked for: perhaps what somebody has registered to buy. */
function leave() {
  // Without a root state the list is empty, findIndex gives -1, and the user ends on the home
  // page.
  const pages = globalRouter.getNavigation()?.getRootState()?.routes ?? [];
  const first = pages.findIndex(({ name }) => name === 'tagScreen');
  // With courseDetail, tagScreen and tagScreen2 on the stack, first is 1 and pop(3 - 1) leaves
  // courseDetail. At 0 nothing lies beneath tagScreen to return to, so home takes over, as it does
  // when tagScreen is not there.
  if (first > 0) globalRouter.pop(pages.length - first);
  else globalRouter.replace('home');
}

/** What the user learns for: then the goals within the chosen categories. */
export const TagScreen2 = observer((screen: ScreenProps<'tagScreen2'>) => {
  const { selectItems = [], defultData = [] } = globalRouter.getParams(screen);
  // Empty groups must go: no code could ever satisfy them in save, and the choice would stay
  // incomplete for good.
  const groupsOf = (category: (typeof selectItems)[number]) =>
    listOf(category.children)
      .map((group) => listOf(group))
      .filter((group) => group.length > 0);
  // One list of codes for each group, all as text, because includes does not match 6 with '6'. The
  // goals 4 and 6 in one group give [['4', '6']].
  const allChildList = selectItems.flatMap(groupsOf).map((group) => group.map(({ dict_code }) => String(dict_code)));
  // Earlier codes without a button here are dropped. Otherwise save would send them along though
  // the user can neither see nor remove them.
  const [selectTag, setSelectTag] = useState(() =>
    defultData.map(({ dict_code }) => String(dict_code)).filter((code) => allChildList.flat().includes(code)),
  );
  // Kept in state so that every render uses the same object; a new one would know nothing of a
  // save that is still running.
  const [sending] = useState(() => new Once());
  const isLost = selectItems.length === 0;
  useEffect(() => {
    // No address keeps the categories.
    if (isLost) globalRouter.replace('tagScreen');
  }, [isLost]);

  // Several goals of one group may be chosen together; a press changes no other code.
  const toggle = (code: string) =>
    setSelectTag(selectTag.includes(code) ? selectTag.filter((other) => other !== code) : [...selectTag, code]);
  const save = async () => {
    // With the groups [['4', '6'], ['7']], choosing '6' alone is incomplete, and '6' with '7' is
    // complete. The length is checked because every is true for an empty list.
    const isComplete =
      allChildList.length > 0 && allChildList.every((codes) => codes.some((code) => selectTag.includes(code)));
    if (!isComplete) return showToast('请选择完整的备考目标！');
    // Must be taken before the request, so that it stands for the page on which the user pressed
    // the button.
    const isHere = notePage();
    // A falsy answer ends the save without a message and leaves the page open; a rejection passes
    // on to the button's catch.
    if (!(await MainApi.setUserTag(selectTag.join(',')))) return;
    showToast('添加成功！');
    // What the school recommends there follows the goals.
    refreshList(INDEXSCREEN_REFRESH);
    // Somebody who went elsewhere during the request keeps their page: popping then would take
    // away the wrong ones.
    if (isHere()) leave();
  };
  return wrapWithBottomSafe(
    <>
      {!isWeb() && (
        <Touchable accessibilityLabel="返回" hitSlop={12} style={styles.back} onPress={() => globalRouter.goBack()}>
          <Picture source={globalImages.module_common_back} style={styles.arrow} />
        </Touchable>
      )}
      <ScrollView style={styles.page}>
        <Text accessibilityRole="header" style={styles.title}>
          选择您的备考目标
        </Text>
        {selectItems.map((category) => (
          <View key={category.type_info.dict_id} style={styles.category}>
            <Text style={styles.name}>{category.type_info.dict_name}</Text>
            {groupsOf(category).map((group, index) => (
              <View key={index} style={[styles.goals, index > 0 && styles.divided]}>
                {group.map(({ dict_code, dict_label }) => (
                  <TagChoice
                    key={dict_code}
                    title={dict_label}
                    isChosen={selectTag.includes(String(dict_code))}
                    style={styles.goal}
                    onPress={() => toggle(String(dict_code))}
                  />
                ))}
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <FooterButton
        title="选好啦"
        style={styles.footer}
        buttonStyle={styles.button}
        isBusy={sending.isRunning}
        onSubmit={() => sending.run(save).catch(showFailure)}
      />
    </>,
    undefined,
    undefined,
    styles.page,
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  back: { marginTop: 20, marginLeft: 30, alignSelf: 'flex-start' },
  arrow: { width: 8, height: 16 },
  title: { marginTop: 56, marginLeft: 30, fontSize: 22, color: globalColors.titleColor },
  category: { marginTop: 14 },
  name: { marginTop: 10, marginHorizontal: 30, fontSize: 13, fontWeight: 'bold', color: globalColors.titleColor },
  goals: { marginHorizontal: 24, paddingBottom: 5, flexDirection: 'row', flexWrap: 'wrap' },
  divided: { marginTop: 10, borderTopWidth: 1, borderColor: 'rgba(153,153,153,0.5)' },
  goal: { minHeight: 28, maxWidth: '100%', marginLeft: 5, paddingHorizontal: 14 },
  footer: { height: 62, boxShadow: 'none' },
  button: { borderColor: '#E70012', backgroundColor: '#E70012' },
});
