/*
 * Loads one package of lesson hours by the id in the route and shows its price, terms, hours by
 * subject and introduction. The reply is mapped into a `ClassPackageDetailBean` and kept in
 * `data`, from which the page and `buy` both read. A package off the shelf shows an empty page
 * instead, with a way to the list of packages. Nothing is ordered here: `buy` only hands the id
 * and the shop type to `payConfirm`.
 */
import { isOffShelf, PeriodsType, TeachingTypeText } from '@common/enum/CourseStatus';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { schoolTime } from '@common/helper/value/date';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { RichText, StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ShareIcon } from '@common/view/share/ShareButton';
import { ShareHelper } from '@common/view/share/ShareHelper';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CourseApi } from '../api/CourseApi';
import { ClassPackageDetailBean } from '../bean/packageBeans';
import { EmptyPageView } from '../view/detail/EmptyPageView';
import { PackageHead, packageStyles } from '../view/package/PackageHead';

const CLASS_PACKAGE = 6;

/**
 * Type 1 ignores both dates. Otherwise they are joined with a dash: a start on 1 March 2024 and an
 * end on 30 June 2024 read 2024/03/01-2024/06/30.
 */
function validText({ dispatch_type, dispatch_start_time, dispatch_end_time }: ClassPackageDetailBean) {
  if (dispatch_type === 1) return '长期可用';
  return [dispatch_start_time, dispatch_end_time].map((moment) => schoolTime(moment, 'yyyy/MM/dd')).join('-');
}

/** Lesson hours to be booked with teachers. */
export function ClassPackageDetailScreenContainer(screen: ScreenProps<'classPackageDetail'>) {
  // A link without an id gives 0, and the request is still sent with it.
  const { id = 0 } = globalRouter.getParams(screen);
  // Starts as a blank record, so its fields can be read before the reply is there. `is_stock` is
  // undefined in it, which keeps the footer button away.
  const [data, setData] = useState(() => new ClassPackageDetailBean());
  const buy = () => {
    // The login is checked before the stock. `!data.is_stock` holds for 0 as well as for
    // undefined, so a press on a sold-out package goes no further.
    if (!globalStore.accountStore.checkLogin() || !data.is_stock) return;
    globalRouter.push('payConfirm', { id, type: ShopTypeEnum.PERIODS_PACKAGE });
  };
  // The footer has three cases: no button while `is_stock` is undefined, a faded 已售罄 for 0, and
  // 立即购买 for any other number. Empty names are filtered out before joining, so a package with a
  // subject but no grade shows no stray separator. The header stands outside the loader, so
  // sharing needs only the id and not the loaded record.
  return wrapWithBottomSafe(
    <>
      <HeaderView
        title={'classPackageDetail'.itn()}
        rightView={<ShareIcon isShown onPress={() => ShareHelper.alertShareView(id, false, 0, CLASS_PACKAGE)} />}
      />
      <LoadDataContainerView
        onFetch={() => orGone(CourseApi.classPackageDetail(id), '课时包不存在')}
        onLoadSuccess={(reply) => setData(mapRecord(ClassPackageDetailBean, reply))}
      >
        {isOffShelf(data.status) ? (
          <EmptyPageView title="课时包" onPress={() => globalRouter.push('periods')} />
        ) : (
          <>
            <ScrollView>
              <PackageHead
                cover={data.cover_img}
                price={data.sale_price}
                formerPrice={data.original_price}
                sales={`${data.sales_num}人购买`}
              >
                <View style={styles.title}>
                  <Text style={styles.tag}>{PeriodsType[data.sign_type]}</Text>
                  <Text accessibilityRole="header" style={[packageStyles.name, globalStyles.flex]}>
                    {data.name}
                  </Text>
                </View>
                <Text style={packageStyles.text}>{`可用时间： ${validText(data)}`}</Text>
                <Text style={packageStyles.text}>
                  {`${TeachingTypeText[data.teaching_type] ?? ''} | ${data.pack_num}课时`}
                </Text>
                <Text style={packageStyles.text}>
                  {[data.classify_name, data.grade_name].filter(Boolean).join(' | ')}
                </Text>
              </PackageHead>
              <TitleContainer title="课时明细">
                {data.pack_item.map(({ sub_name, class_hours }, index) => (
                  <View key={index} style={styles.hours}>
                    <Text style={packageStyles.text}>{sub_name}</Text>
                    <Text style={packageStyles.text}>{`${class_hours}课时`}</Text>
                  </View>
                ))}
              </TitleContainer>
              <TitleContainer title="课时包介绍">
                <RichText nodes={data.content_detail} htmlBackgroundColor="white" imgIsNeedPreview />
              </TitleContainer>
            </ScrollView>
            {data.is_stock !== undefined && (
              <FooterButton
                title={data.is_stock ? '立即购买' : '已售罄'}
                buttonStyle={!data.is_stock && styles.soldOut}
                onSubmit={buy}
              />
            )}
          </>
        )}
      </LoadDataContainerView>
    </>,
  );
}

/**
 * `soldOut` only fades the button and does not disable it; the check in `buy` is what stops the
 * purchase on this page.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', columnGap: 8 },
  tag: {
    height: 18,
    marginTop: 3,
    paddingHorizontal: 5,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: 'white',
    backgroundColor: globalColors.mainColor,
  },
  hours: { paddingVertical: 6, flexDirection: 'row', justifyContent: 'space-between' },
  soldOut: { opacity: 0.5 },
});
