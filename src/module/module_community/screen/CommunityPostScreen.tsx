/*
 * Collects title, text, plate and files of a new post in a store and sends them from the button at
 * the foot. The plates load first, since the form stands inside the container that fetches them.
 * Fields and uploader write into the store, which decides through `showBtn` whether the post is
 * complete and sends it in `onSubmit`. The page itself holds no state.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet, Text, TextArea, TextInput, Touchable } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { CommunityPostStore } from '../store/CommunityPostStore';
import { PostUploader } from '../view/PostUploader';

/**
 * Also the field's accessible name, by which the tests find it.
 */
const TITLE_HINT = '帖子标题不超过100字';
const TEXT_HINT = '描述一下分享内容...';

/** Writes a post. */
export const CommunityPostScreen = observer((screen: ScreenProps<'communityPost'>) => {
  // `setTitle`, `setContent` and `setResources` are handed over without arrow functions, so they
  // have to work when called apart from the store. Where `hasTitle` is false there is no field for
  // a title, and a post for a class goes out with an empty one.
  const store = usePageStore(() => new CommunityPostStore(screen));
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <HeaderView title={'communityPost'.itn()} />
      <LoadDataContainerView onFetch={() => store.getPlate()}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          {store.hasTitle && (
            <TextInput
              accessibilityLabel={TITLE_HINT}
              placeholder={TITLE_HINT}
              placeholderTextColor="#ccc"
              value={store.title}
              onChangeText={store.setTitle}
              style={styles.title}
            />
          )}
          <TextArea
            isOpenEnded
            label={TEXT_HINT}
            placeholder={TEXT_HINT}
            maxLength={500}
            value={store.content}
            onChangeText={store.setContent}
          />
          <View style={styles.head}>
            <Text style={styles.sign}>#</Text>
            <Text style={styles.heading}>版块</Text>
          </View>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.plates}>
            {store.plates.map(({ id, name }) => {
              // The store holds a single `plate_id`, so with distinct ids at most one plate is
              // marked. The comparison is strict: a `'3'` would not match the plate 3.
              const isChosen = id === store.plate_id;
              // The choice is given to screen readers as well, not by colour alone.
              return (
                <Touchable
                  key={id}
                  aria-selected={isChosen}
                  style={[styles.plate, isChosen && styles.chosen]}
                  onPress={() => store.selectPlate(id)}
                >
                  <Text style={[styles.plateText, isChosen && styles.chosenText]}>{name}</Text>
                </Touchable>
              );
            })}
          </ScrollView>
          <PostUploader
            files={store.resources}
            type={store.type}
            upload={store.upload}
            uploadSuccess={store.setResources}
          />
        </ScrollView>
      </LoadDataContainerView>
      <FooterButton
        title={store.sending.notice ?? '发布'}
        isBusy={store.sending.isRunning}
        btnProps={{ disabled: !store.showBtn }}
        buttonStyle={!store.showBtn && styles.incomplete}
        onSubmit={() => store.onSubmit()}
      />
    </View>,
  );
});

/**
 * Some of these numbers belong together: a plate is 32 high, its line height of 32 centres the
 * name, and a radius of 16, half of that, makes the ends round. `incomplete` only dims the button;
 * what stops a press is `disabled`.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { padding: 15 },
  title: {
    height: 48,
    marginBottom: 12,
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    fontSize: 16,
    color: globalColors.titleColor,
  },
  head: { marginTop: 20, marginBottom: 12, flexDirection: 'row', columnGap: 4 },
  sign: { fontSize: 15, color: globalColors.supportColor },
  heading: { fontSize: 15, color: globalColors.titleColor },
  plates: { marginBottom: 20, columnGap: 10 },
  plate: { height: 32, paddingHorizontal: 14, borderRadius: 16, backgroundColor: globalColors.backgroundColor },
  chosen: { backgroundColor: globalColors.mainColorLight08 },
  plateText: { fontSize: 13, lineHeight: 32, color: globalColors.contentColor },
  chosenText: { color: globalColors.mainColor },
  incomplete: { opacity: 0.5 },
});
