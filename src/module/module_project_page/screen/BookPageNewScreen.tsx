/*
 * Shows a book's course page whose content comes from a topic loaded by the number in the address.
 * The store is filled by onFetch, and the observer then draws again with the course's id and
 * details.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { RichText } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ProjectPageStore } from '../store/ProjectPageStore';
import { BookCoursePage } from '../view/BookCoursePage';

/** The same for any book: the school sets the page up. */
export const BookPageNewScreen = observer((screen: ScreenProps<'BookPageNew'>) => {
  // The default steps in only when cid is undefined; loadTopic is then called with 0.
  const { cid = 0 } = globalRouter.getParams(screen);
  const store = usePageStore(() => new ProjectPageStore());
  // An empty course_details leaves the details out altogether, so no bare margin is drawn.
  const { id, course_details } = store.course;
  return (
    <BookCoursePage
      store={store}
      courseId={id}
      onFetch={() => store.loadTopic(cid)}
      details={
        course_details !== '' && (
          <View style={globalStyles.leftRightMargin}>
            <RichText nodes={course_details} />
          </View>
        )
      }
    />
  );
});
