/*
 * Lists past runs in four tabs, one for each kind, and opens the one that is tapped. A tab is a
 * Records list that fetches its own pages with its kind as the type. Its rows map the raw data to
 * a PractiseRecord, and that mapped record is what travels back through onPress to openRecord. A
 * run that was handed in shows its result, and another one invites the student to go on.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { formatTime } from '@common/helper/value/date';
import { Picture, StyleSheet, Tabs, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { useState } from 'react';
import { View } from 'react-native';
import { PractiseApi } from '../api/PractiseApi';
import { PractiseTypeEnum as Kind, PractiseType, ReportStatusEnum } from '../enum/practise';
import { openRecord, PractiseRecord } from '../store/openRecord';

/**
 * The order of the ids is the order of the tabs. The id serves as the tab's key and as the type
 * that is fetched, and it finds the title in PractiseType.
 */
const tabs = [Kind.RANDOM, Kind.PAPER, Kind.SPECIAL, Kind.FREE].map((id) => ({ id, title: PractiseType[id] }));

/** Runs that were broken off or handed in. */
export const PractiseRecordScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title={'practiseRecord'.itn()} />
      <Tabs tabs={tabs} tabBarBackgroundColor="white">
        {tabs.map(({ id }) => (
          <Records key={id} type={id} />
        ))}
      </Tabs>
    </>,
  );

function Records({ type }: { type: Kind }) {
  // Made through the initializer so that one Once lasts as long as the list. A new one per render
  // would know nothing of an opening still under way. It belongs to the list and not to a row, so
  // taps on different rows of a tab meet the same guard.
  const [opening] = useState(() => new Once());
  // A failed opening is caught here and shown, as nothing else waits for the promise.
  return (
    <RefreshListView
      onFetch={(page) => PractiseApi.getRecordList<PractiseRecord>({ page, type })}
      renderItem={({ item }) => (
        <PractiseRecordItem
          data={item}
          onPress={(record) => void opening.run(() => openRecord(record)).catch(showFailure)}
        />
      )}
    />
  );
}

/**
 * A function, so globalImages is read when a row is drawn and not when the module is loaded. The
 * kinds are the same four as in the tabs; a new tab needs its picture here too.
 */
const icons = (): Record<number, number> => ({
  [Kind.RANDOM]: globalImages.module_practise_ic_record_random,
  [Kind.PAPER]: globalImages.module_practise_ic_record_paper,
  [Kind.SPECIAL]: globalImages.module_practise_ic_record_special,
  [Kind.FREE]: globalImages.module_practise_icon_notes_freedom,
});

interface PractiseRecordItemProps {
  data: PractiseRecord;
  /**
   * Gets the mapped record and not the raw data, so openRecord can count on the bean's fields.
   */
  onPress(record: PractiseRecord): void;
}

function PractiseRecordItem({ data, onPress }: PractiseRecordItemProps) {
  const record = mapRecord(PractiseRecord, data);
  // This one status decides the whole lower line. Handed in: the time of submission and the
  // accuracy. Otherwise: the time of the start and 继续练习.
  const isHandedIn = record.status === ReportStatusEnum.SUBMIT;
  // The report id stands before the title, which tells apart runs of the same name.
  return (
    <Touchable style={styles.card} onPress={() => onPress(record)}>
      <View style={globalStyles.rowItemCenter}>
        <Picture source={icons()[record.type]} style={styles.icon} />
        <Text numberOfLines={1} style={styles.title}>{`${record.report_id} ${record.title}`}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>{formatTime(isHandedIn ? record.submit_time : record.start_time)}</Text>
        {isHandedIn ? (
          <Text style={styles.text}>{`正确率：${record.accuracy}`}</Text>
        ) : (
          <View style={globalStyles.rowItemCenter}>
            <Text style={styles.goOn}>继续练习</Text>
            <Picture source={globalImages.module_practise_ic_record_arrow_right} style={styles.arrow} />
          </View>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 15, padding: 15, borderRadius: 8, backgroundColor: 'white' },
  icon: { width: 20, height: 20, marginRight: 8 },
  title: { flex: 1, fontSize: 15, color: globalColors.titleColor },
  line: { marginTop: 12, flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: 12, color: globalColors.supportColor },
  goOn: { fontSize: 12, color: globalColors.mainColor },
  arrow: { width: 6, height: 10, marginLeft: 5 },
});
