import { NativeAction } from '@common/host/NativeAction';
import { settings } from '@common/settings';
import { GradientView, Picture, StyleSheet, TagText, Text, TextInput, Touchable } from '@common/ui';
import { ProgressCircle } from '@common/view/download/ProgressCircle';
import { QvnSlider } from '@common/view/form/QvnSlider';

import { ReadMoreText } from '../view/ReadMoreText';
import { TextButton } from '../view/TextButton';

const longText = '这是一段很长的示例文字1234567890，用来查看一行放不下时怎样省略abcdefghijklmnopqrstuvwxyz';
const placeholder =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna ' +
  'aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat.';

const show777 = () => showToast('777');
const ignoreAnswer = () => undefined;

export const DemoScreen = () =>
  wrapWithSafe(
    <>
      <TextInput secureTextEntry placeholder="密码" selectionColor={globalColors.mainColor} />
      <Touchable onPress={show777}>
        <Text numberOfLines={1} ellipsizeMode="tail" style={styles.longText}>
          {longText}
        </Text>
      </Touchable>
      <QvnSlider accessibilityLabel="数值" />
      <TextButton text="777" onPress={show777} />
      <TextButton
        text="支付宝支付"
        onPress={() => NativeAction.aliPay(settings.TEST_ALI_PAY_ORDER).catch(ignoreAnswer)}
      />
      <TextButton
        text="微信支付"
        onPress={() => NativeAction.weChatPay(settings.TEST_WECHAT_PAY_REQUEST).catch(ignoreAnswer)}
      />
      <ProgressCircle showsText percent={30} color="#9DE8BF" />
      <ReadMoreText text={placeholder} />
      <GradientView colors={['red', 'black']} locations={[0, 1]} style={styles.gradient} />
      <Text style={styles.rounded}>weqwe</Text>
      <TagText
        lineHeight={20}
        style={styles.title}
        tags={[
          <Text key="group" style={[styles.tag, styles.group]}>
            1人团
          </Text>,
          <Picture
            key="picture"
            source={globalImages.module_order_ic_lianbao}
            resizeMode="contain"
            style={styles.picture}
          />,
          <Text key="package" style={[styles.tag, styles.package]}>
            课程包
          </Text>,
        ]}
      >
        <Text style={styles.course}>考研数学高等数学全程班（直播+回放）</Text>
      </TagText>
    </>,
  );

const styles = StyleSheet.create({
  longText: { fontSize: 16, textAlign: 'left', letterSpacing: -1.5 },
  gradient: { width: 100, height: 100 },
  rounded: { width: 100, borderRadius: 10, overflow: 'hidden', backgroundColor: 'red' },
  title: { fontSize: 16 },
  tag: { paddingHorizontal: 4, fontSize: 9, overflow: 'hidden' },
  group: { borderRadius: 10, color: 'red', backgroundColor: '#ffecec' },
  package: { borderRadius: 4, color: 'white', backgroundColor: 'orange' },
  picture: { width: 28, height: 16 },
  course: { fontSize: 15, fontWeight: 'bold' },
});
