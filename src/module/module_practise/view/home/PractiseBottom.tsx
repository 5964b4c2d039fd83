/*
 * Shows the chapters of special practice as a collapsible tree and opens the one that is tapped.
 * Without a login it offers the login button instead, and with an empty list it says that there is
 * nothing. Opening runs through one Once for the whole tree, which also dims the box meanwhile.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { Button, StyleSheet, Text } from '@common/ui';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import type { PractiseBottomBean } from '../../bean/practiseRecords';
import { openChapter } from '../../store/openTile';
import { TreeCollapse } from '../TreeCollapse';

/** Practice chapter by chapter. */
export const PractiseBottom = observer(({ data }: { data?: PractiseBottomBean[] }) => {
  // The dimming is only a sign to the student; what guards against a second opening is the Once.
  const [opening] = useState(() => new Once());
  // Undefined data gives neither chapters nor the empty hint, which waits for a list of length 0.
  // Logged out, the tree gets an empty list even if data is there. Missing numbers count as 0, so
  // a chapter with 20 questions and no answers yet reads 0/20.
  const { accountStore } = globalStore;
  return (
    <View style={[styles.box, opening.isRunning && styles.busy]}>
      <Text accessibilityRole="header" style={styles.title}>
        {'practiseSpecial'.itn()}
      </Text>
      {!accountStore.isLogin && (
        <>
          <EmptyStateView emptyText="立即登录，查看专项练习" />
          <Button type="primary" size="middle" style={styles.login} onPress={() => accountStore.checkLogin()}>
            去登录
          </Button>
        </>
      )}
      {accountStore.isLogin && data?.length === 0 && <EmptyStateView emptyText="暂无专项" />}
      <TreeCollapse
        data={(accountStore.isLogin && data) || []}
        childrenOf={({ children }) => children}
        countText={({ answer_num, ques_num }) => `${answer_num ?? 0}/${ques_num ?? 0}`}
        onEnter={({ id }) => void opening.run(() => openChapter(id)).catch(showFailure)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  box: { marginHorizontal: 15, marginBottom: 20, paddingVertical: 15, borderRadius: 10, backgroundColor: 'white' },
  busy: { opacity: 0.6 },
  title: { marginLeft: 15, marginBottom: 5, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  login: { marginVertical: 15, alignSelf: 'center' },
});
