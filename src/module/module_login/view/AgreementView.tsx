/*
 * Draws the line about the contract, with links to its two documents. The tick is not kept here
 * but in loginStore, where the rest of the login can reach it. A press calls
 * switchCheckProtocol(), and observer redraws the box from isCheckProtocolPass.
 */
import { ProtocolType } from '@common/enum/CommonEnums';
import { isIOS } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/**
 * Both links open the same 'agreement' route, and source tells it which document to show. They
 * stand beside the checkbox and not inside it, so reading a document does not change the tick.
 */
const AgreementLink = ({ text, source }: { text: string; source: ProtocolType }) => (
  <Touchable accessibilityRole="link" hitSlop={10} onPress={() => globalRouter.push('agreement', { source })}>
    <Text style={[styles.text, styles.link]}>{text}</Text>
  </Touchable>
);

/** On iOS whoever logs in agrees; elsewhere the user ticks a box. */
export const AgreementView = observer(() => {
  const { loginStore } = globalStore;
  const isChecked = loginStore.isCheckProtocolPass;
  return (
    <View style={styles.row}>
      {isIOS() ? (
        <Text style={styles.text}>{'loginAgreeHint'.itn()}</Text>
      ) : (
        <Touchable
          accessibilityRole="checkbox"
          aria-checked={isChecked}
          style={styles.consent}
          onPress={() => loginStore.switchCheckProtocol()}
        >
          <Picture
            source={isChecked ? globalImages.module_common_ic_checked : globalImages.module_common_ic_un_check}
            style={styles.box}
          />
          <Text style={styles.text}>{'loginAgreeHintAndroid'.itn()}</Text>
        </Touchable>
      )}
      <AgreementLink text={'serviceProtocol'.itn()} source={ProtocolType.REGISTER} />
      <Text style={styles.text}>{'and'.itn()}</Text>
      <AgreementLink text={'protectProtocol'.itn()} source={ProtocolType.PROTECT} />
    </View>
  );
});

/**
 * The row wraps, so longer translations run on to a second line. The padding of consent widens the
 * area to press around a box of only 16 by 16.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', marginBottom: 25 },
  consent: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingLeft: 10 },
  box: { width: 16, height: 16, marginRight: 5 },
  text: { fontSize: 12, color: globalColors.supportColor },
  link: { color: globalColors.mainColor },
});
