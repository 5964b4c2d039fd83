// A page of its own for scrolling.ts, no part of the app: the same rows in the app's list and in the toolkit's.
import 'expo';
import '@common/app/AppGlobals';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { CourseModuleIndex } from '@feature/course';
import type { CourseItemBean } from '@feature/course/bean/CourseItemBean';
import { CourseItemView } from '@feature/course/view/CourseItemView';
import { AppRegistry, FlatList } from 'react-native';

const renderItem = ({ item }: { item: Partial<CourseItemBean> }) => <CourseItemView data={item} />;

async function start() {
  CourseModuleIndex();
  const reply = await fetch('/api/app/courseBasis?limit=100');
  const courses: Partial<CourseItemBean>[] = (await reply.json()).data.list;
  const data = Array.from({ length: 5000 }, (_, id) => ({ ...courses[id % courses.length], id }));
  const list = location.pathname.endsWith('toolkit') ? (
    <FlatList data={data} renderItem={renderItem} />
  ) : (
    <RefreshListView data={data} renderItem={renderItem} />
  );
  AppRegistry.registerComponent('lists', () => () => list);
  AppRegistry.runApplication('lists', { rootTag: document.getElementById('root') });
}

start();
