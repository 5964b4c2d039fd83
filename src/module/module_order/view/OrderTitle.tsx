/*
 * Draws an order's title as a text led by small tags. Each tag has its own condition on the props,
 * so several can stand together, in the order of the array. A condition that fails leaves false in
 * its place, which takes the tag out.
 */
import { OrderTypeRespEnum } from '@common/enum/OrderEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { Picture, StyleSheet, TagText, Text } from '@common/ui';

interface OrderTitleProps {
  title: string;
  /** Not 0: bought in a group, of this many. */
  spellId: number;
  /**
   * Read only when spellId is not 0; 3 then gives the tag 3人团.
   */
  userNum: number;
  /**
   * Compared with OrderTypeRespEnum, while shopType is compared with ShopTypeEnum, so the two
   * numbers are not interchangeable.
   */
  orderType: number;
  shopType: number;
}

/** What an order is called, led by what is special about it. */
export const OrderTitle = ({ title, spellId, userNum, orderType, shopType }: OrderTitleProps) => (
  <TagText
    text={title}
    lineHeight={23}
    style={[styles.title, globalStyles.wordBreak]}
    tags={[
      spellId !== 0 && (
        <Text key="group" style={[styles.tag, styles.group]}>
          {userNum}人团
        </Text>
      ),
      shopType === ShopTypeEnum.PERIODS_PACKAGE && (
        <Text key="hours" style={styles.tag}>
          课时包
        </Text>
      ),
      orderType === OrderTypeRespEnum.LIANBAO && (
        <Picture key="union" source={globalImages.module_order_ic_lianbao} style={styles.union} />
      ),
      orderType === OrderTypeRespEnum.COURSE_PACKAGE && (
        <Text key="package" style={styles.tag}>
          课程包
        </Text>
      ),
    ]}
  />
);

const styles = StyleSheet.create({
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  tag: {
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 17,
    color: 'white',
    backgroundColor: '#EA7A2F',
    overflow: 'hidden',
  },
  group: { color: globalColors.mainColor, backgroundColor: '#FFE9E7' },
  union: { width: 32, height: 17 },
});
