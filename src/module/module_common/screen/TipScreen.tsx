/*
 * Draws the form on which a user picks one reason from a loaded list, adds words of their own and
 * submits. The load container fetches the list into the store, and the screen draws the rows from
 * there. Taps and typing go back to the store, which checks, sends and leaves the page. The screen
 * holds no state itself; as an observer it is drawn again when the list or the chosen tag changes.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { itnFormat } from '@common/i18n/translations';
import type { ScreenProps } from '@common/navigation/routes';
import { wrapWithBottomSafe } from '@common/navigation/WrapWithSafe';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, TextInput, Touchable } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { TipStore } from './TipStore';

/** Says what is wrong with a comment, for the school to look into. */
export const TipScreen = observer((screen: ScreenProps<'tip'>) => {
  // The store gets the whole `screen`, because it reads the route's parameters only when it sends.
  // A row counts as chosen when its tag equals `chooseTag`, so two rows with one tag would both
  // show the check, and rows need different names because the name is the key. The text field
  // keeps its own text: `defaultValue` only fills it when it is mounted, and typing redraws
  // nothing, since `reason` is not observable. `keyboardShouldPersistTaps` lets a tap choose a
  // reason while the keyboard is open, instead of only closing the keyboard.
  const store = usePageStore(() => new TipStore(screen));
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <HeaderView title={itnFormat('commentToReport')} />
      <LoadDataContainerView onFetch={() => store.getList()}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <Text style={styles.label}>您为什么要举报此信息</Text>
          <View accessibilityRole="radiogroup">
            {store.list.map(({ tag, name }) => (
              <Touchable
                key={name}
                accessibilityRole="radio"
                aria-checked={tag === store.chooseTag}
                style={styles.reason}
                onPress={() => store.setTag(tag)}
              >
                <Text style={styles.name}>{name}</Text>
                {tag === store.chooseTag && (
                  <Picture source={globalImages.module_common_tip_choose} style={styles.check} />
                )}
              </Touchable>
            ))}
          </View>
          <Text style={styles.label}>补充原因</Text>
          <TextInput
            multiline
            accessibilityLabel="补充原因"
            placeholder="详细描述举报理由...."
            placeholderTextColor={globalColors.supportColor}
            // The form is drawn anew after a login.
            defaultValue={store.reason}
            style={styles.text}
            onChangeText={(text) => store.setReason(text)}
          />
        </ScrollView>
      </LoadDataContainerView>
      <FooterButton title="提交" isBusy={store.sending.isRunning} onSubmit={() => store.onSubmit()} />
    </View>,
  );
});

/**
 * The fixed row height of 48 exceeds the check's 13, so rows do not move when the choice changes.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { paddingHorizontal: 15, paddingBottom: 15 },
  label: { marginTop: 20, marginBottom: 5, fontSize: 13, color: globalColors.supportColor },
  reason: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 0.5,
    borderBottomColor: globalColors.splitLine,
  },
  name: { fontSize: 15, color: globalColors.titleColor },
  check: { width: 19, height: 13 },
  text: {
    height: 120,
    marginTop: 5,
    padding: 12,
    borderRadius: 5,
    backgroundColor: globalColors.backgroundColor,
    fontSize: 14,
    lineHeight: 20,
    color: globalColors.titleColor,
    textAlignVertical: 'top',
  },
});
