/*
 * Lists the brands of phones that have a guide, below a short introduction. A row passes only its
 * `device` to `regulatoryDetails`, which fetches the same list again and picks the guides of
 * exactly that name. The name thus serves as the key and must be passed on unchanged.
 */
import { StyleSheet, Text } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SettingApi } from '../api/SettingApi';

/**
 * Stands outside the screen so that the list gets the same component on each render and need not
 * mount its header anew.
 */
const Introduction = () => (
  <Text style={styles.text}>
    为了帮助学生使用手机时更加专注，避免其他软件的打扰，特提供家长监管功能的设置教程。请根据您的手机品牌，查看对应教程、设置家长监管。
  </Text>
);

/** Leads to the guides that help parents, one for each brand of phones. */
export const ParentalSupervisionScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title={'parentalSupervision'.itn()} />
      <RefreshListView
        ListHeaderComponent={Introduction}
        onFetch={() => SettingApi.getParentalSupervision()}
        showEmptyView={false}
        enableLoadMore={false}
        renderItem={({ item }) => (
          <SettingItem
            isShowSplitLine
            title={item.device}
            onPress={() => globalRouter.push('regulatoryDetails', { source: item.device })}
          />
        )}
      />
    </>,
    undefined,
    styles.page,
  );

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  text: { padding: 16, fontSize: 15, lineHeight: 22, color: globalColors.titleColor, backgroundColor: 'white' },
});
