/*
 * Shows the student's classes in three tabs. Each tab has its own paged list, which sends the
 * tab's status with the page number, so the server does the filtering and no list is sorted out
 * here.
 */
import { StyleSheet, Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { MyClassesApi } from '../api/MyClassesApi';
import { MyClassesStatusEnum } from '../bean/MyClassesBean';
import { MyClassesComponent } from '../view/MyClassesComponent';

/**
 * The order is the one on the page and not that of the enum: the first tab sends 3, the second 1
 * and the third 2.
 */
const tabs = [
  { title: '全部', status: MyClassesStatusEnum.ALL },
  { title: '上课中', status: MyClassesStatusEnum.IN_CLASS },
  { title: '已结业', status: MyClassesStatusEnum.DONE },
];

/** The classes that a student belongs to. */
export const MyClassesContaintScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title={'myClasses'.itn()} />
      <Tabs tabs={tabs} tabBarBackgroundColor="white">
        {tabs.map(({ status }) => (
          <RefreshListView
            key={status}
            onFetch={(page) => MyClassesApi.myClassList(page, status)}
            renderItem={({ item }) => <MyClassesComponent data={item} />}
            placeHolderProps={{
              emptyImage: globalImages.module_myclasses_class_ic_empty,
              imageStyle: styles.empty,
              emptyText: '暂无班级',
            }}
          />
        ))}
      </Tabs>
    </>,
  );

/**
 * Only for the picture of an empty list, which gets it through `placeHolderProps`.
 */
const styles = StyleSheet.create({ empty: { width: 218, height: 160 } });
