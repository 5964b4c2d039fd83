/*
 * Shows the agreements in two tabs, each a list of its own that asks the server for one value of
 * `is_signed`. A row opens either the text of the agreement or the form for signing, both as
 * modals that get just the id. After a signature the form calls back, and the lists are loaded
 * again through their common refresh key.
 */
import { MainApi } from '@common/api/MainApi';
import type { Apply } from '@common/bean/mainBeans';
import { refreshList } from '@common/event/refresh';
import { formatTime } from '@common/helper/value/date';
import { Button, StyleSheet, Tabs, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { ApplyDetailView } from '../view/apply/ApplyDetailView';
import { SignApplyView } from '../view/apply/SignApplyView';

/**
 * Both lists listen to this one key, because a signature moves an agreement from the first list to
 * the second. With separate keys one of them would go on showing the old state.
 */
const APPLY_LIST = 'apply_list';

/**
 * `is_signed` is the filter sent to the server, the React key of the tab's page and the choice of
 * the row's buttons, so the two values must differ.
 */
const tabs = [
  { title: '待签署', is_signed: 0 },
  { title: '已签署', is_signed: 1 },
] as const;

/** The agreements of the student's courses: to read, and to sign. */
export const MyApplyScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title="课程协议" />
      <Tabs tabs={[...tabs]} tabBarBackgroundColor="white">
        {tabs.map(({ is_signed }) => (
          <View key={is_signed} style={styles.page}>
            <RefreshListView
              refreshKeys={APPLY_LIST}
              onFetch={() => MainApi.getApplyList<Apply>({ is_signed })}
              renderItem={({ item }) => <ApplyRow data={item} isSigned={is_signed === 1} />}
            />
          </View>
        ))}
      </Tabs>
    </>,
  );

/**
 * The same form serves both tabs: isEdit is true for an agreement still to be signed and false for
 * a signed one, where the button reads 签署信息 and opens it for reading.
 */
const ApplyRow = ({ data, isSigned }: { data: Apply; isSigned: boolean }) => {
  const showDetail = () => showModal(<ApplyDetailView id={data.id} />);
  const showSignApply = () =>
    showModal(<SignApplyView id={data.id} isEdit={!isSigned} applySuccess={() => refreshList(APPLY_LIST)} />);
  return (
    <View style={styles.card}>
      <Text style={styles.name}>{` 课程：${data.course_name}`}</Text>
      <Text style={styles.time}>{` 获得时间：${formatTime(data.created_at, 'yyyy/MM/dd hh:mm')}`}</Text>
      <View style={styles.buttons}>
        <Button size="middle" type="ghost" style={styles.button} onPress={showDetail}>
          协议详情
        </Button>
        <Button size="middle" type={isSigned ? 'ghost' : 'primary'} style={styles.button} onPress={showSignApply}>
          {isSigned ? '签署信息' : '立即签署'}
        </Button>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F9F9F9' },
  card: { marginTop: 10, marginHorizontal: 15, padding: 15, borderRadius: 8, backgroundColor: 'white' },
  name: { fontSize: 14, fontWeight: 'bold', color: globalColors.titleColor },
  time: { marginTop: 10, fontSize: 13, color: globalColors.contentColor },
  buttons: { marginTop: 15, flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: 130, height: 30 },
});
