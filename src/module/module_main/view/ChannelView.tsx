/*
 * Draws the title line of a block, below a grey strip that sets it apart from what is above. Open
 * classes get a grey ground and other blocks a white one. The link to more appears only if the
 * channel asks for it.
 */
import type { ChannelBean } from '@common/bean/mainBeans';
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { StyleSheet, Text } from '@common/ui';
import { MoreView } from '@common/view/bar/MoreView';
import { View } from 'react-native';
import { RouterTypeEnum } from '../enum/RouterTypeEnum';

interface ChannelViewProps {
  data: ChannelBean;
  /**
   * Gets the whole channel, because the target depends on its id, name, type and show_more_url, as
   * in openMore.
   */
  moreClick(channel: ChannelBean): void;
}

/** The head of a block. */
export const ChannelView = ({ data, moreClick }: ChannelViewProps) => (
  <View style={data.type === RouterTypeEnum.OPEN_COURSE ? styles.grey : styles.white}>
    <View style={styles.separator} />
    <View style={styles.line}>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
        {data.name}
      </Text>
      {data.show_more === YesOrNoEnum.YES && <MoreView onPress={() => moreClick(data)} />}
    </View>
  </View>
);

/**
 * The name may shrink, so a long title is cut to one line and leaves room for the link at the
 * right.
 */
const styles = StyleSheet.create({
  white: { backgroundColor: 'white' },
  grey: { backgroundColor: globalColors.backgroundColor },
  separator: { height: 8, backgroundColor: globalColors.backgroundColor },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 16,
    paddingHorizontal: 18,
  },
  name: {
    flexShrink: 1,
    marginRight: 10,
    fontSize: 19,
    lineHeight: 26,
    fontWeight: 'bold',
    color: globalColors.titleColor,
  },
});
