/*
 * Fetches the files of a class, turns them into `Courseware` and lists them, or says that there
 * are none. A press hands the file and the route parameters to `openFile`, which does the opening.
 */
import { mapRecords } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { MyClassesApi } from '../api/MyClassesApi';
import { Courseware } from '../bean/classRecords';
import { getFileImage, openFile } from '../store/classFiles';

/** The files that a class works with. */
export function MyClassFileScreenContainer(screen: ScreenProps<'myClassFile'>) {
  // Kept whole, because `openFile` takes all of them: `course_id` and `className` are not read on
  // this page and only pass through it.
  const params = globalRouter.getParams(screen);
  // Each successful load replaces the whole list. A reply that is null or has no `courseWare` goes
  // to `mapRecords` as undefined. The rows use the file's id as their key, so ids have to differ
  // within a class.
  const [files, setFiles] = useState<Courseware[]>([]);
  return wrapWithSafe(
    <>
      <HeaderView title={'classFile'.itn()} />
      <LoadDataContainerView
        onFetch={() => MyClassesApi.myClassCourseWare(params.classId ?? 0)}
        onLoadSuccess={(reply) => setFiles(mapRecords(Courseware, reply?.courseWare))}
      >
        {files.length === 0 ? (
          <EmptyStateView emptyText="暂无课件" />
        ) : (
          <ScrollView>
            {files.map((file) => (
              <Touchable key={file.id} style={styles.row} onPress={() => openFile(file, params)}>
                <ImageExt
                  source={getFileImage(file)}
                  errorSource={globalImages.module_myclasses_file_ic}
                  style={styles.icon}
                />
                <Text style={[styles.name, globalStyles.wordBreak]}>{file.ware_name}</Text>
              </Touchable>
            ))}
          </ScrollView>
        )}
      </LoadDataContainerView>
    </>,
  );
}

/**
 * `minHeight` and not `height`: a long file name wraps beside the icon and makes its row grow.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    paddingHorizontal: 15,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  icon: { width: 40, height: 40, marginRight: 12 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
});
