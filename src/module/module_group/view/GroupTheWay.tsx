/*
 * Draws the steps of a group buy as numbered columns joined by dashed lines, below a title row
 * that pushes the introduction page. Nothing appears where the context shows no group.
 */
import { StyleSheet, Text } from '@common/ui';
import { RightArrowContainer } from '@common/view/detail/RightArrowContainer';
import { useContext } from 'react';
import { View } from 'react-native';
import { GroupContextContext } from './GroupContextContext';

/**
 * The texts are the keys too, so no two may be equal. The columns share the width evenly, and the
 * numbers and lines follow from the position in this array.
 */
const STEPS = ['选择商品\n开团/参团', '付款成功\n邀请好友', '人满成团\n失败退款'];

/** How buying in a group works, in three steps. */
export function GroupTheWay() {
  if (!useContext(GroupContextContext).isShowGroup) return null;
  return (
    <View style={styles.block}>
      <RightArrowContainer onPress={() => globalRouter.push('groupIntroduce')}>
        <Text style={styles.title}>拼团玩法</Text>
      </RightArrowContainer>
      <View style={styles.steps}>
        {STEPS.map((step, i) => (
          <View key={step} style={styles.step}>
            {i > 0 && <View style={styles.line} />}
            <Text style={styles.number}>{i + 1}</Text>
            <Text style={styles.text}>{step}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The line runs from the middle of the column before to the middle of its own, less 12 at each
 * end: in columns 100 wide it is 76 long. A number has a radius of 7, which leaves a gap of 5
 * beside it, and top 7 is half its height of 14.
 */
const styles = StyleSheet.create({
  block: { marginTop: 8, padding: 15, backgroundColor: 'white' },
  title: { fontSize: 14, fontWeight: 'bold', color: globalColors.titleColor },
  steps: { marginTop: 15, flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center' },
  /** From the number before to this one. */
  line: {
    position: 'absolute',
    top: 7,
    left: '-50%',
    right: '50%',
    marginHorizontal: 12,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: globalColors.mainColor,
  },
  number: {
    width: 14,
    height: 14,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 14,
    textAlign: 'center',
    color: '#EA7A2F',
    backgroundColor: '#FFEEDD',
  },
  text: { marginTop: 8, fontSize: 13, lineHeight: 19, textAlign: 'center', color: globalColors.contentColor },
});
