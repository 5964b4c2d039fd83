import { StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { GroupListPage } from '../view/GroupListPage';
import { MyGroupPageContainer } from '../view/MyGroupPageContainer';

/** What is sold to groups, and the user's own group buys. */
export const GroupScreen = observer(() => {
  const [isOwnChosen, chooseOwn] = useState(false);
  const { accountStore } = globalStore;
  // Whoever has to log in again finds them loaded anew.
  const isShopShow = !isOwnChosen || !accountStore.isLogin;
  const navigation = useNavigation<BottomTabNavigationProp<{}>>();
  // Where the page is a tab, nothing else leads back to the lists.
  useEffect(() => navigation.addListener('tabPress', () => chooseOwn(false)), [navigation]);
  const showOwn = () => {
    if (accountStore.checkLogin()) chooseOwn(true);
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'group'.itn()} />
      {/* The lists keep their pages and places meanwhile. */}
      <View style={[globalStyles.flex, !isShopShow && styles.hidden]}>
        <GroupListPage />
      </View>
      {!isShopShow && <MyGroupPageContainer />}
      <View style={styles.bar}>
        <Touchable aria-selected={!isShopShow} style={[styles.button, !isShopShow && styles.chosen]} onPress={showOwn}>
          <Text style={[styles.text, !isShopShow && styles.chosenText]}>我的拼团</Text>
        </Touchable>
      </View>
    </>,
  );
});

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  bar: { height: 50, paddingHorizontal: 15, justifyContent: 'center', backgroundColor: 'white' },
  button: { height: 38, borderRadius: 19, justifyContent: 'center', alignItems: 'center', backgroundColor: '#fff2ed' },
  chosen: { backgroundColor: globalColors.mainColor },
  text: { fontSize: 13, color: globalColors.mainColor },
  chosenText: { color: 'white' },
});
