/*
 * Shows the services that come with a product, as a name with an icon or, in a bottom sheet, as
 * that name with its description below. `showServiceAlert` builds the sheet from the list it is
 * given; a list left out counts as empty. The sheet reuses `SimpleServiceItem`, so a change to the
 * name line shows there as well.
 */
import { Picture, StyleSheet, Text } from '@common/ui';
import { BottomListModalView } from '@common/view/detail/BottomListModalView';
import { View } from 'react-native';
import type { ServiceBean } from '../../bean/CourseDetailInfo';

export const SimpleServiceItem = ({ data }: { data: ServiceBean }) => (
  <View style={styles.name}>
    <Picture source={globalImages.module_course_ic_item_service} style={styles.icon} />
    <Text style={styles.nameText}>{data.name}</Text>
  </View>
);

/**
 * The sheet keys these rows by index, which suits a list that is not reordered while it is open.
 */
const ServiceItem = ({ data }: { data: ServiceBean }) => (
  <View style={styles.service}>
    <SimpleServiceItem data={data} />
    <Text style={styles.description}>{data.description}</Text>
  </View>
);

/** Explains what comes with a product. */
export const showServiceAlert = (services: ServiceBean[] = []) =>
  showBottomModal(
    <BottomListModalView
      isTall
      title="服务"
      sepSize={30}
      data={services}
      renderItem={(service, i) => <ServiceItem key={i} data={service} />}
    />,
  );

const styles = StyleSheet.create({
  name: { height: 20, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 11, height: 11, marginRight: 5 },
  nameText: { fontSize: 13, fontWeight: 'bold', color: globalColors.titleColor },
  service: { marginHorizontal: 32 },
  description: { marginTop: 12, fontSize: 14, lineHeight: 20, color: globalColors.supportColor },
});
