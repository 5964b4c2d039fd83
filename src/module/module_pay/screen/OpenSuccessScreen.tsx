/*
 * Tells the buyer that a purchase can be used now, and offers one button that leads to where it is
 * used. The `type` parameter picks one of two fixed sets of text, label and route.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Text } from '@common/ui';
import { SuccessView } from '../view/SuccessView';

const vip = { describe: '开通成功！返回会员专区查看我的会员', btn: '会员专区', route: 'vip' } as const;
const papers = { describe: '解锁成功！前往套卷练习做题吧~', btn: '套卷练习', route: 'practisePaper' } as const;

/** After the purchase of a membership or a package of papers. */
export function OpenSuccessScreen(screen: ScreenProps<'openSuccess'>) {
  const type = Number(globalRouter.getParamsByKey(screen, 'type', 0));
  // Whatever is not `PAPER_PACKAGE`, also a missing type, which is read as 0, counts as a
  // membership.
  const { describe, btn, route } = type === ShopTypeEnum.PAPER_PACKAGE ? papers : vip;
  return (
    <SuccessView>
      <Text style={styles.text}>{describe}</Text>
      <Button type="primary" style={styles.button} onPress={() => globalRouter.openInPlace(route)}>
        {btn}
      </Button>
    </SuccessView>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 15, color: globalColors.titleColor },
  button: { width: 180, marginTop: 32 },
});
