/*
 * Shows a form for the paper's title, question source, time limit and way of choosing questions,
 * and sends it off through one footer button. The values live in the page's PractiseFreedomStore:
 * the fields draw from store.form, and their handlers write back through setForm or setTime. The
 * container calls store.init() to load, and the button calls store.onNextStep() for the quick
 * start as well as for the further steps. FreeModal gets the same store, so it works on the same
 * form. The screen is an observer because it keeps no state of its own.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { MeantInput, StyleSheet, Text, TextInput } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { CheckboxItem } from '@common/view/form/CheckboxItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { FreeDomFormTypeEnum as Make, PractiseFreedomStore } from '../store/PractiseFreedomStore';
import { FreeModal } from '../view/freedom/FreeModal';
import { RadioBox } from '../view/freedom/RadioBox';

/**
 * The key is what lands in form.source when a row is chosen, so a changed number changes the
 * stored form and not just the order of the list.
 */
const sources = [
  { key: 1, title: '错题', remark: '优先选择错题为题目来源' },
  { key: 2, title: '未做过的题', remark: '优先选择未做过的题为题目来源' },
  { key: 3, title: '不限', remark: '从整个题库中选择' },
];

/**
 * A function and not a constant, since the first remark names the number of questions, which comes
 * from the store. With a count of 50 it reads 从整个题库中选择50道题. The other two remarks don't depend on
 * it.
 */
const makes = (count: number) => [
  { key: Make.Random, title: '随机不限', remark: `从整个题库中选择${count}道题` },
  { key: Make.DefinedQuesCount, title: '自定义题量', remark: '只规定题量，题型随机' },
  { key: Make.DefinedQuesTypeCount, title: '自定义题量与题型', remark: '自行设置题型与题量' },
];

/** Puts a paper together as the student wants it. */
export const PractiseFreedomScreen = observer((screen: ScreenProps<'practiseFreedom'>) => {
  const { attr_val_id, useRule } = globalRouter.getParams(screen);
  // The store is made from the route's attribute and rule, so the form starts from what the caller
  // passed and not from values set here.
  const store = usePageStore(() => new PractiseFreedomStore(attr_val_id, useRule));
  // Both are read during render, which is what lets observer redraw the screen when the store
  // changes them. Reading them in a handler alone would not do that.
  const { form, quesInfo } = store;
  // The time goes through setTime while the other fields use setForm, so what becomes of the typed
  // text is decided in the store. Handled taps get through while the keyboard is open, so a choice
  // takes one tap and not two. The button says 开始考试 for Make.Random and 下一步 otherwise, yet both
  // call onNextStep, which has to tell the cases apart. FreeModal stands outside the load
  // container, so it is mounted whatever the state of loading.
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={'practiseFreedom'.itn()} />
      <LoadDataContainerView onFetch={() => store.init()}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <SectionItem title="试卷名称">
            <TextInput
              accessibilityLabel="试卷名称"
              value={form.title}
              placeholder="请填写试卷名称，不超过20个字"
              placeholderTextColor={globalColors.supportColor}
              style={styles.input}
              onChangeText={(title) => store.setForm({ title })}
            />
          </SectionItem>
          <SectionItem title="请选择题目优先来源">
            <RadioBox radioList={sources} checked={form.source} onChange={(source) => store.setForm({ source })} />
          </SectionItem>
          <SectionItem title="规定试卷答题时间（分钟）">
            <MeantInput
              meaning="amount"
              accessibilityLabel="答题时间"
              keyboardType="numeric"
              value={form.time}
              placeholder="只能填写整数，不能超过180分钟"
              placeholderTextColor={globalColors.supportColor}
              style={styles.input}
              onChangeText={(text) => store.setTime(text)}
            />
          </SectionItem>
          <SectionItem title="请选择需要的题型和数量">
            <RadioBox
              radioList={makes(quesInfo.count)}
              checked={form.type}
              onChange={(type) => store.setForm({ type })}
            />
          </SectionItem>
          <CheckboxItem
            checked={form.is_remember}
            style={styles.remember}
            onChange={(is_remember) => store.setForm({ is_remember })}
          >
            <Text style={styles.rememberText}>记住我的选择，下次考试时不用选择</Text>
          </CheckboxItem>
        </ScrollView>
        <FooterButton
          title={form.type === Make.Random ? '开始考试' : '下一步'}
          isBusy={store.sending.isRunning}
          onSubmit={() => void store.onNextStep()}
        />
      </LoadDataContainerView>
      <FreeModal store={store} />
    </View>,
  );
});

const SectionItem = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  section: { marginTop: 10, padding: 15, backgroundColor: 'white' },
  title: { marginBottom: 8, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  input: {
    height: 42,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 14,
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  remember: { backgroundColor: 'transparent' },
  rememberText: { fontSize: 13, color: globalColors.contentColor },
});
