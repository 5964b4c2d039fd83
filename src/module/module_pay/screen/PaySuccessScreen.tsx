/*
 * Tells the buyer that the payment went through and leads on to the class. The store is built from
 * the route and supplies the id of the class, the picture of the code and its title. The link
 * replaces this page, so going back from the class does not return here. A long press on the
 * picture saves it, and outside the browser WeChat comes next.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { NativeAction } from '@common/host/NativeAction';
import type { ScreenProps } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import { ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { PaySuccessStore } from '../store/PaySuccessStore';
import { SuccessView } from '../view/SuccessView';

/** The code waits in the photo library for WeChat's scanner; a browser can only keep it. */
function gotoWx(picture: string) {
  // gotoNavWx is handed over, not called: when WeChat opens is up to the saving call.
  if (isWeb()) NativeAction.saveToCameraRoll(picture);
  else NativeAction.saveToCameraRollCallBack(picture, NativeAction.gotoNavWx);
}

/** After the purchase of a class: the way to it, and the code of its students' group. */
export const PaySuccessScreen = observer((screen: ScreenProps<'paySuccess'>) => {
  // Read during the render, so that the observer follows those of the three that are observable.
  const { minClassId, qrcodeTitle, qrcodeUrl } = usePageStore(() => new PaySuccessStore(screen));
  return (
    <SuccessView>
      <Text style={styles.title}>支付成功</Text>
      <Text style={styles.text}>
        前往
        <Text
          accessibilityRole="link"
          style={styles.link}
          onPress={() => globalRouter.replace('myClassDetail', { id: minClassId })}
        >
          我的班级
        </Text>
        查看我报名的班级
      </Text>
      {qrcodeUrl !== '' && (
        <View style={styles.code}>
          <Touchable accessibilityLabel="长按保存二维码" activeOpacity={1} onLongPress={() => gotoWx(qrcodeUrl)}>
            <ImageExt source={{ uri: qrcodeUrl }} style={styles.picture} />
          </Touchable>
          <View style={styles.hint}>
            <Picture source={globalImages.module_common_ic_fingerprint} style={styles.finger} />
            <Text style={styles.text}>长按保存二维码</Text>
          </View>
          <Text style={styles.text}>{qrcodeTitle}</Text>
        </View>
      )}
    </SuccessView>
  );
});

/**
 * The icon repeats the top margin of the text beside it, because the row centres its children with
 * their margins. With 12 on the text alone, the icon would sit 6 higher than the words.
 */
const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  text: { marginTop: 12, fontSize: 14, color: globalColors.contentColor },
  link: { color: globalColors.mainColor },
  code: { marginTop: 40, alignItems: 'center' },
  picture: { width: 133, height: 133 },
  hint: { flexDirection: 'row', alignItems: 'center' },
  finger: { width: 24, height: 24, marginTop: 12, marginRight: 6 },
});
