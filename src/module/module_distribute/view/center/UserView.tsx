/*
 * Draws the user's picture, name and level on a coloured card, with a way to the plan at the
 * right. The level and the plan are separate press targets with pages of their own; the rest of
 * the card does not react. Nothing is stored here, as both the user and the status are passed in.
 */
import type { DistributeUserBean } from '@common/distribute/distributeBeans';
import { DistributeApplyStatusEnum } from '@common/distribute/distributeEnums';
import { ImageBackground, ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

interface UserViewProps {
  data: DistributeUserBean;
  /**
   * Only CLEAR adds the mark beside the name; without a status, or with another one, there is
   * none. The level and the plan can be pressed either way.
   */
  status?: DistributeApplyStatusEnum;
}

/** Who recommends the school, and at which level. */
export const UserView = ({ data, status }: UserViewProps) => (
  <ImageBackground source={globalImages.module_distribute_bg} style={styles.card}>
    <ImageExt source={{ uri: data.avatar }} style={styles.avatar} />
    <View style={styles.middle}>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {data.nickname}
        </Text>
        {status === DistributeApplyStatusEnum.CLEAR && <Text style={styles.cleared}>已清退</Text>}
      </View>
      <Touchable
        accessibilityLabel={`${'distributeLevel'.itn()} ${data.level_name}`}
        hitSlop={10}
        style={styles.level}
        onPress={() => globalRouter.push('distributeLevel')}
      >
        <Text numberOfLines={1} style={styles.levelText}>
          {data.level_name}
        </Text>
      </Touchable>
    </View>
    <Touchable hitSlop={12} style={styles.plan} onPress={() => globalRouter.push('distributeRecruit')}>
      <Text style={styles.planText}>分销计划</Text>
      <Picture source={globalImages.module_distribute_ic_right_arrow} style={styles.arrow} />
    </Touchable>
  </ImageBackground>
);

/**
 * `names` and `level` are limited to the full width because `middle` aligns to the start and would
 * let long text run past its edge. Within `names` the nickname shrinks and `cleared` does not, so
 * the mark stays whole. The `minWidth` keeps the level wide enough to press when its name is
 * short. The padding of 18 and the picture of 52 leave 46 of the 116 free; BalanceView covers 24
 * of them, so 22 stay clear.
 */
const styles = StyleSheet.create({
  card: {
    height: 116,
    paddingTop: 18,
    paddingHorizontal: 15,
    flexDirection: 'row',
    backgroundColor: globalColors.mainColor,
  },
  avatar: { width: 52, height: 52, borderRadius: 26, borderWidth: 2, borderColor: 'rgba(255,255,255,0.6)' },
  middle: { flex: 1, marginHorizontal: 12, alignItems: 'flex-start', rowGap: 6 },
  names: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: 'white' },
  cleared: {
    flexShrink: 0,
    marginLeft: 8,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 3,
    fontSize: 11,
    color: 'white',
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  level: {
    minWidth: 40,
    maxWidth: '100%',
    height: 20,
    paddingHorizontal: 10,
    borderRadius: 10,
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.25)',
  },
  levelText: { fontSize: 12, color: 'white' },
  plan: { height: 52, flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  planText: { fontSize: 13, color: 'white' },
  arrow: { width: 6, height: 10 },
});
