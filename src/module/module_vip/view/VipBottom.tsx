import { Picture, RichText, StyleSheet, Tabs, Text } from '@common/ui';
import { SplitLine } from '@common/view/bar/SplitLine';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { TitlePopup } from '@common/view/form/TitlePopup';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import type { VipStore } from '../store/VipStore';
import { MemberCourses } from './MemberCourses';
import { VipPriceItem } from './VipPriceItem';

const NOTE =
  '一个月=30天，一个季度=90天，半年=180天，一年=365天；会员还在有效期内时不支持开通更低等级会员，开通更高等级会员时有效期从当前日期开始计算，原会员剩余有效期将按实付金额折算抵扣。';

/** The levels of membership: what each is good for, and what it costs. */
export const VipBottom = observer(({ store }: { store: VipStore }) => {
  const { curLevel, curPrice, tabs } = store;
  return (
    <>
      <View style={styles.levels}>
        <View style={styles.tabs}>
          <Tabs tabs={tabs} maxPages={3} onChange={({ id }) => store.changeCurLevel(id)} />
        </View>
        <View style={styles.privileges}>
          {curLevel.attrDatas.map(({ key, icon, text }) => (
            <View key={key} style={styles.privilege}>
              {icon && <Picture source={icon} style={styles.icon} />}
              <Text style={styles.privilegeText}>{text}</Text>
            </View>
          ))}
        </View>
        {curLevel.attrDatas.length > 0 && <SplitLine style={globalStyles.leftRightMargin} />}
        <Text accessibilityRole="header" style={styles.title}>
          开通时长
        </Text>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.prices}>
          {curLevel.price_data.map((price, index) => (
            <VipPriceItem
              key={index}
              price={price}
              isChosen={price === curPrice}
              onPress={() => store.changeCurPrice(price)}
            />
          ))}
        </ScrollView>
        <Text style={styles.note}>
          注：{NOTE}
          <Treaty />
        </Text>
      </View>
      <MemberCourses store={store} />
      <TitleContainer title="会员介绍">
        <RichText nodes={curLevel.content} htmlBackgroundColor="white" />
      </TitleContainer>
    </>
  );
});

const Treaty = observer(() => {
  const { treaty_state, treaty_content } = globalStore.configStore.configs.vip_setting ?? {};
  if (Number(treaty_state) !== 1) return null;
  const show = () =>
    showModal(
      <TitlePopup
        title={'vipTreaty'.itn()}
        content={<RichText nodes={treaty_content} htmlBackgroundColor="white" />}
        comfirmBtnText="确定"
        onPress={() => closeModal()}
      />,
    );
  return (
    <Text accessibilityRole="link" style={styles.link} onPress={show}>
      《会员协议》
    </Text>
  );
});

const styles = StyleSheet.create({
  levels: { paddingBottom: 15, backgroundColor: 'white' },
  tabs: { height: 45 },
  privileges: { paddingTop: 18, flexDirection: 'row', flexWrap: 'wrap' },
  privilege: { width: '33.33%', marginBottom: 18, paddingHorizontal: 4, alignItems: 'center', rowGap: 8 },
  icon: { width: 44, height: 44 },
  privilegeText: { fontSize: 12, textAlign: 'center', color: globalColors.titleColor },
  title: { margin: 15, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  prices: { paddingHorizontal: 15, columnGap: 10 },
  note: { marginTop: 15, marginHorizontal: 15, fontSize: 12, lineHeight: 19, color: globalColors.supportColor },
  link: { color: '#B07A2A' },
});
