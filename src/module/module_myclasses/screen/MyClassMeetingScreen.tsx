/*
 * Shows the live meetings of a class in four tabs. Each tab has its own list, which asks the
 * server for the meetings of that tab's status.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { MyClassesApi } from '../api/MyClassesApi';
import { ClassMeetingItem } from '../view/ClassMeetingItem';

/**
 * The order is the one on the page; `status` follows the numbers of `myClassMeeting`, so the last
 * tab sends 1.
 */
const tabs = [
  { title: '直播中', status: 2 },
  { title: '未开始', status: 3 },
  { title: '已结束', status: 4 },
  { title: '全部', status: 1 },
];

/** The live meetings of a class. */
export function MyClassMeetingScreen(screen: ScreenProps<'myClassMeeting'>) {
  // The request has no page number and its reply is the whole list, hence no loading of more
  // below.
  const { classId = 0 } = globalRouter.getParams(screen);
  return wrapWithSafe(
    <>
      <HeaderView title={'classMeeting'.itn()} />
      <Tabs tabs={tabs} tabBarBackgroundColor="white">
        {tabs.map(({ status }) => (
          <RefreshListView
            key={status}
            enableLoadMore={false}
            onFetch={() => MyClassesApi.myClassMeeting(classId, status)}
            renderItem={({ item }) => <ClassMeetingItem data={item} />}
          />
        ))}
      </Tabs>
    </>,
  );
}
