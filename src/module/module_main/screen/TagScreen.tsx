/*
 * Loads the categories and the user's own tags together, marks the categories that the tags
 * already name, and lets the user change that choice. Going on passes the chosen categories,
 * children included, and the loaded tags to tagScreen2. Nothing is saved here.
 */
import { MainApi } from '@common/api/MainApi';
import type { TagCategory, UserTag } from '@common/bean/mainBeans';
import { useGiven } from '@common/helper/keep/useGiven';
import { listOf } from '@common/helper/load/listOf';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { TagChoice } from '../view/TagChoice';

/** The user's goals may be missing: then nothing is chosen yet. */
const load = () => Promise.all([MainApi.getAllUserTag(), MainApi.getTag().catch(() => [])]);

/** What the user learns for: first the categories. */
export function TagScreen(screen: ScreenProps<'tagScreen'>) {
  const { isshowHeader } = globalRouter.getParams(screen);
  const [categories, setCategories] = useState<TagCategory[]>([]);
  const [tags, setTags] = useState<UserTag[]>([]);
  // Matches by name, not by id: a tag whose dict_name is '英语' marks the category whose type_info
  // has that same dict_name.
  const isOwn = ({ type_info }: TagCategory) => tags.some(({ dict_name }) => dict_name === type_info.dict_name);
  const [chosen, setChosen] = useGiven(categories.filter(isOwn).map(({ type_info }) => type_info.dict_id));

  // The order of the pair is that of the Promise.all in load, so both must change together.
  const show = ([all, own]: Awaited<ReturnType<typeof load>>) => {
    setCategories(listOf(all));
    setTags(listOf(own));
  };
  // Builds a new array instead of changing the old one: from [1, 2], pressing 1 gives [2], and
  // pressing 3 gives [1, 2, 3].
  const toggle = (id: number) =>
    setChosen(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);
  const goOn = () => {
    // tagScreen2 sends the user back here when it gets no categories, so an empty choice must not
    // go on.
    if (chosen.length === 0) return showToast('选择您的备考目标！');
    // Filtering the categories keeps their order, not that of the presses: chosen [3, 1] passes on
    // category 1 before 3 if they are listed so.
    const selectItems = categories.filter(({ type_info }) => chosen.includes(type_info.dict_id));
    // All tags go along, even those of categories that are not chosen; tagScreen2 drops the codes
    // it does not offer.
    globalRouter.push('tagScreen2', { selectItems, defultData: tags });
  };
  return wrapWithBottomSafe(
    <>
      {isshowHeader && <HeaderView title="备考意向" />}
      <LoadDataContainerView onFetch={load} onLoadSuccess={show}>
        <ScrollView style={styles.page}>
          <Text accessibilityRole="header" style={styles.title}>
            选择您的备考目标
          </Text>
          <Text style={styles.hint}>我们将优先推荐您需要的课程</Text>
          <View style={styles.categories}>
            {categories.map(({ type_info: { dict_id, dict_name } }) => (
              <TagChoice
                key={dict_id}
                title={dict_name}
                isChosen={chosen.includes(dict_id)}
                style={styles.category}
                onPress={() => toggle(dict_id)}
              />
            ))}
          </View>
        </ScrollView>
        <FooterButton title="下一步" style={styles.footer} buttonStyle={styles.button} onSubmit={goOn} />
      </LoadDataContainerView>
    </>,
    undefined,
    undefined,
    styles.page,
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  title: { marginTop: 100, marginLeft: 30, fontSize: 22, color: globalColors.titleColor },
  hint: { marginTop: 12.5, marginLeft: 30, fontSize: 13, color: '#333333' },
  categories: {
    marginTop: 24,
    marginHorizontal: 15,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  category: { width: 150, minHeight: 50, paddingHorizontal: 5 },
  footer: { boxShadow: 'none' },
  button: { borderColor: '#E70012', backgroundColor: '#E70012' },
});
