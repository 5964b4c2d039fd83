/*
 * Shows the form for one lesson: a wheel for each choice that the school uses, the fixed facts of
 * the lesson, and a button that sends it. The teacher is loaded first, because the wheels take
 * their lists from that record. A refusal stays in warning_text and is shown above the button
 * until a later answer replaces it.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Picture, StyleSheet, Text } from '@common/ui';
import { Picker } from '@common/ui/picker';
import { FooterButton } from '@common/view/bar/FooterButton';
import { SettingItem } from '@common/view/bar/SettingItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { PeriodClassActionStore } from '../store/PeriodClassActionStore';

/** Books a lesson that is paid by lesson hours. */
export const PeriodClassActionScreen = observer((screen: ScreenProps<'periodsClassAction'>) => {
  const store = usePageStore(() => new PeriodClassActionStore(screen));
  // The type has no default, so anything but 1, a missing type included, is shown as 线下授课.
  const { section_price = 0, type } = store.lesson;
  // The keys are the labels on the screen and also the React keys, so they must differ.
  // Object.entries keeps their order, which makes it the order of the rows. A section_price of 2
  // reads 2课时.
  const facts = {
    消耗方式: `${section_price}课时`,
    授课方式: type === 1 ? '直播' : '线下授课',
    课次时间: store.class_time,
  };
  // Each wheel opens where it was last left, even if that was never confirmed, while its row shows
  // 请选择 until a confirmed id is found in the list.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'periods_class_action'.itn()} />
      <LoadDataContainerView onFetch={() => store.loadTeacher()} onLoadSuccess={(reply) => store.setTeacher(reply)}>
        <ScrollView style={globalStyles.flex}>
          {store.choices.map(({ kind, title, list, name }) => (
            <Picker
              key={kind}
              okText="确认"
              data={list}
              value={[store.turned[kind] ?? '']}
              onPickerChange={([id]) => store.turn(kind, id)}
              onOk={([id]) => store.choose(kind, id)}
            >
              <SettingItem
                isShowSplitLine
                clickEnable={false}
                title={title}
                rightText={name ?? '请选择'}
                rightTextStyle={name === undefined ? undefined : styles.chosen}
              />
            </Picker>
          ))}
          {Object.entries(facts).map(([label, value]) => (
            <SettingItem
              key={label}
              isShowSplitLine
              isShowRightArrow={false}
              title={label}
              rightText={value}
              rightTextStyle={styles.chosen}
            />
          ))}
        </ScrollView>
        {store.warning_text !== '' && (
          <View role="alert" style={styles.warning}>
            <Picture source={globalImages.module_period_appointment_warning} style={styles.icon} />
            <Text style={styles.warningText}>{store.warning_text}</Text>
          </View>
        )}
        <FooterButton title="确定" isBusy={store.sending.isRunning} onSubmit={() => store.submitForm()} />
      </LoadDataContainerView>
    </>,
  );
});

/**
 * The flex of warningText lets a long reason wrap beside the icon instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  chosen: { maxWidth: 240, fontSize: 14, color: globalColors.titleColor },
  warning: {
    paddingVertical: 10,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    backgroundColor: '#FFEFEB',
  },
  icon: { width: 16, height: 16 },
  warningText: { flex: 1, fontSize: 13, lineHeight: 18, color: globalColors.mainColor },
});
