/*
 * Draws the facts at the head of a challenge's page: cover, title, and rows that share one layout
 * with the heading on the left and the content on the right. Money depends on the platform: iOS
 * shows neither prize nor price, and elsewhere the price can also be switched off by the caller.
 * The row components are exported, so that rows built elsewhere look the same.
 */
import { schoolTime } from '@common/helper/value/date';
import { isIOS } from '@common/style/device';
import { ImageExt, Picture, StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ClockinBean } from '../bean/ClockinBean';
import { ClockinTypeEnum } from '../enum/ClockinEnums';

/**
 * Both the cut of the list and the sign for further people hang on this number, so they change
 * together.
 */
const MOST_AVATARS = 8;
const PATTERN = 'yyyy.MM.dd hh.mm.ss';

/** What a challenge is, as its pages begin. */
export const ClockinDetailCells = ({ data, showPrice = true }: { data: ClockinBean; showPrice?: boolean }) => (
  <>
    <ImageExt
      source={{ uri: data.cover_img }}
      errorSource={globalImages.module_common_empty}
      resizeMode="cover"
      style={styles.cover}
    />
    <Text accessibilityRole="header" style={styles.title}>
      {data.title}
    </Text>
    {!isIOS() && <BonusCell title="本期奖金" fen={data.type === ClockinTypeEnum.Fee ? data.bonus : undefined} />}
    {!isIOS() && showPrice && (
      <ClockinCell title="参与价格">
        <PriceView price={data.price} color="red" freeStyle={styles.free} />
      </ClockinCell>
    )}
    <ClockinCell title="活动时间">
      <Text style={styles.time}>{`${schoolTime(data.start_time, PATTERN)}-${schoolTime(data.end_time, PATTERN)}`}</Text>
    </ClockinCell>
    <ClockinCell title="已参与人员">
      <Participants data={data} />
    </ClockinCell>
  </>
);

/**
 * The height of a row is fixed, so the content has to fit on one line.
 */
export const ClockinCell = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.cell}>
    <Text style={globalStyles.titleText}>{title}</Text>
    {children}
  </View>
);

/** An amount that there may be none of yet. */
export const BonusCell = ({ title, fen }: { title: string; fen?: number }) => (
  <ClockinCell title={title}>
    {fen === undefined ? <Text>-</Text> : <PriceView price={fen} isNeedShowFree={false} color="red" />}
  </ClockinCell>
);

/**
 * The text counts by `user_num`, not by the avatars at hand. With 12 users there are up to eight
 * avatars, the sign for more and `等12人`; with 3 it is just `3人`. Where `user_num` is 0, `part_num`
 * is shown instead, without the sign.
 */
function Participants({ data: { rabbit_activity_user: users, user_num, part_num } }: { data: ClockinBean }) {
  const hasMore = user_num > MOST_AVATARS;
  // An entry's own avatar goes first; an empty one gives way to that of the nested user.
  return (
    <View style={globalStyles.rowItemCenter}>
      {users.slice(0, MOST_AVATARS).map(({ id, avatar, user }) => (
        <ImageExt key={id} source={{ uri: avatar || user?.avatar }} style={styles.avatar} />
      ))}
      {hasMore && <Picture source={globalImages.module_clockin_avatar_more} style={styles.avatar} />}
      <Text style={styles.count}>{`${hasMore ? '等' : ''}${user_num || part_num}人`}</Text>
    </View>
  );
}

/**
 * Avatars are 28 wide and pulled back by 8, so each begins 20 after the one before. The count's
 * left margin of 14 makes up for the last pull and leaves a gap of 6.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', height: 250 },
  title: {
    padding: 15,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: 'bold',
    color: globalColors.titleColor,
    backgroundColor: 'white',
  },
  cell: {
    height: 48,
    paddingHorizontal: 15,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  free: { color: 'red' },
  time: { fontSize: 12, color: globalColors.contentColor },
  avatar: { width: 28, height: 28, marginRight: -8, borderRadius: 14 },
  count: { marginLeft: 14, fontSize: 13, color: globalColors.contentColor },
});
