/*
 * Explains the rules of buying in groups as fixed questions and answers. The pairs in `rules` are
 * drawn from top to bottom; nothing is requested or stored.
 */
import { StyleSheet, Text } from '@common/ui';
import { TextTitleView } from '@common/view/bar/TextTitleView';
import { HeaderView } from '@common/view/header/HeaderView';
import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';

/**
 * Each entry is a question and then its answer, without the marks Q and A, which are added when
 * drawn. The question is also the React key, so no two entries may ask the same.
 */
const rules = [
  ['什么是多人拼团？', '多人拼团是指几个人一起购买同一件商品，人数凑齐后，每个人都能享受更低的拼团价。'],
  ['谁是团长？怎样成为团长？', '团长是开团的人：选择商品开团，并第一个完成支付，就成为这个团的团长。'],
  ['谁是团员？', '通过团长分享的链接进入，并完成支付的人，就是这个团的团员。'],
  [
    '怎样才算拼团成功？',
    '在拼团有效期内，参团人数达到要求，拼团就成功了。把您的团分享到社交平台，邀请好友参加，可以更快成团。',
  ],
  ['拼团失败了怎么办？', '有效期内人数没有凑齐，拼团失败，支付的款项会自动原路退回，到账时间以支付渠道为准。'],
  ['拼团期间可以退款吗？', '拼团进行中不能退款；拼团成功后，如有需要，可以申请售后退款。'],
];

/**
 * Only the title and the rules are inside the `ScrollView`; the header stays in place while they
 * scroll.
 */
export const GroupTheWayIntroduceScreen = () =>
  wrapWithBottomSafe(
    <View style={styles.page}>
      <HeaderView title={'groupIntroduce'.itn()} />
      <ScrollView contentContainerStyle={styles.content}>
        <TextTitleView title="拼团规则说明" />
        <View style={styles.rules}>
          {rules.map(([question, answer]) => (
            <Fragment key={question}>
              <Text style={styles.question}>Q：{question}</Text>
              <Text style={styles.answer}>A：{answer}</Text>
            </Fragment>
          ))}
        </View>
      </ScrollView>
    </View>,
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { padding: 15 },
  rules: { marginTop: 25 },
  question: { marginBottom: 8, fontSize: 14, lineHeight: 21, fontWeight: 'bold', color: 'rgba(38, 38, 38, 1)' },
  answer: { marginBottom: 25, fontSize: 14, lineHeight: 21, color: 'rgba(91, 96, 102, 1)' },
});
