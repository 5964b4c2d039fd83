/*
 * Draws the bar with a class search or the school's name on the left, then buttons for course
 * search, sign-in and messages, the last with an unread badge. The campus store decides what
 * stands on the left and whether course search appears. The sign-in and message buttons go through
 * a login check first.
 */
import { Badge, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { type ImageSourcePropType, View } from 'react-native';

/**
 * Only looks like an input: a press opens `classesSearch`, and nothing is typed here.
 */
const ClassSearch = () => (
  <Touchable style={styles.search} onPress={() => globalRouter.push('classesSearch')}>
    <Picture source={globalImages.module_main_magnifier} style={styles.searchIcon} />
    <Text style={styles.hint}>搜索班级</Text>
  </Touchable>
);

const SchoolChoice = observer(() => {
  const { campusStore, indexStore } = globalStore;
  // Governs both the press and the arrow, so the name shows the arrow only when there is a choice
  // to open.
  const { showSchoolSelect } = indexStore;
  // The style fills the bar's height of 48, which leaves more to press than the line of text.
  // Until a current school is set, the text is empty.
  return (
    <Touchable
      clickEnable={showSchoolSelect}
      style={styles.school}
      onPress={() => globalRouter.push('campus', { source: 'select' })}
    >
      <Text numberOfLines={1} style={styles.schoolName}>
        {campusStore.currentSchool?.school}
      </Text>
      {showSchoolSelect && <Picture source={globalImages.module_main_ic_down} style={styles.down} />}
    </Touchable>
  );
});

/**
 * The button shows no text, so `name` is what a screen reader has to say.
 */
const IconButton = ({ name, icon, onPress }: { name: string; icon: ImageSourcePropType; onPress(): void }) => (
  <Touchable accessibilityLabel={name} style={styles.button} onPress={onPress}>
    <Picture source={icon} style={styles.icon} />
  </Touchable>
);

export const SearchBarView = observer(() => {
  const { accountStore, campusStore, indexStore } = globalStore;
  // While the list is awaited, an empty box with `flex: 1` holds the left side, so the buttons
  // stay at the right edge. Course search already shows then, unless `isSingleSchool` is set.
  const { isListAwaited, isSingleSchool } = campusStore;
  // `&&` stops at a falsy `checkLogin()`, so the page is pushed only after the check has passed.
  const openForUser = (page: 'sign' | 'messageList') => accountStore.checkLogin() && globalRouter.push(page);
  return (
    <View style={styles.bar}>
      {isListAwaited ? <View style={styles.school} /> : isSingleSchool ? <ClassSearch /> : <SchoolChoice />}
      {!isSingleSchool && (
        <IconButton
          name="搜索课程"
          icon={globalImages.module_main_magnifier}
          onPress={() => globalRouter.push('courseSearch')}
        />
      )}
      <IconButton name="签到" icon={globalImages.module_main_task} onPress={() => openForUser('sign')} />
      <View>
        <IconButton name="消息" icon={globalImages.module_main_mail} onPress={() => openForUser('messageList')} />
        <Badge corner size={15} text={indexStore.unReadMsgCount} style={styles.badge} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: 18,
    paddingRight: 10,
    backgroundColor: 'white',
  },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    marginRight: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: globalColors.backgroundColor,
  },
  searchIcon: { width: 16, height: 16, opacity: 0.5 },
  hint: { marginLeft: 8, fontSize: 14, color: globalColors.supportColor },
  school: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%' },
  schoolName: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  down: { width: 10, height: 6, marginLeft: 6 },
  button: { padding: 8 },
  icon: { width: 22, height: 22 },
  badge: { top: 2, right: 1 },
});
