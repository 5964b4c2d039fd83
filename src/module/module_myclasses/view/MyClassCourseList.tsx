/*
 * Builds a row of tiles, each made of a name, a picture and what a press does. Three are there for
 * any class; the community joins them when its switch is on, and the group's QR code when the
 * class has one. The tiles share the width equally, so the row holds three to five of them.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { showQrcode } from '@feature/study/view/StudyQrcodeView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { MyClassDetailBean } from '../bean/MyClassesBean';

interface MyClassCourseListProps {
  data: MyClassDetailBean;
  classId: number;
}

/** The ways to what a class offers. */
export const MyClassCourseList = observer(({ data, classId }: MyClassCourseListProps) => {
  // The record's own `id` goes on as `course_id`, while the class is told by `classId` from the
  // props; the two must not be swapped.
  const { id: course_id, class_name: className, group_id, qrcode_url: imageUrl } = data;
  // The name is also the React key, so no two tiles may share one.
  const tiles: [name: string, picture: number, open: () => void][] = [
    [
      '班级课程',
      globalImages.module_myclasses_class_course_ic,
      () => globalRouter.push('myClassesCourse', { classId }),
    ],
    ['班级作业', globalImages.module_myclasses_class_homework_ic, () => globalRouter.push('homework', { classId })],
    [
      '班级课件',
      globalImages.module_myclasses_class_file_ic,
      () => globalRouter.push('myClassFile', { classId, course_id, className }),
    ],
  ];
  if (globalStore.configStore.getSwitch('community')) {
    const open = () => globalRouter.push('classesCommunity', { group_id });
    tiles.push(['班级圈子', globalImages.module_myclasses_class_comminuty_ic, open]);
  }
  // An empty or missing address adds no tile.
  if (imageUrl) {
    tiles.push(['班级群', globalImages.module_myclasses_icon_class_qrcode, () => showQrcode({ imageUrl })]);
  }
  return (
    <View style={styles.row}>
      {tiles.map(([name, picture, open]) => (
        <Touchable key={name} style={styles.tile} onPress={open}>
          <Picture source={picture} style={styles.picture} />
          <Text style={styles.name}>{name}</Text>
        </Touchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { marginBottom: 12, paddingVertical: 15, flexDirection: 'row', backgroundColor: 'white' },
  tile: { flex: 1, alignItems: 'center', rowGap: 8 },
  picture: { width: 44, height: 44 },
  name: { fontSize: 13, color: globalColors.titleColor },
});
