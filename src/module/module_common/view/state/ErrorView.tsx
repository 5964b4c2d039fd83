import { itnFormat } from '@common/i18n/translations';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { View } from 'react-native';

/** Where else a page leads. */
export interface OtherWay {
  title: string;
  open(): void;
  /** It leads to what is on the phone. */
  needsNoLine?: boolean;
}

interface ErrorViewProps {
  /** The page is about the network: its own words and a hint replace `errorText`. */
  isNetError?: boolean;
  errorText?: string;
  onPress?(): void;
  /** Offered where the school has refused the page, and without an answer if it needs none. */
  otherWay?: OtherWay;
}

/** Who came by a link has no page to go back to. */
function useWayHome(): OtherWay | undefined {
  const page = useContext(NavigationRouteContext);
  const first = globalRouter.getNavigation()?.getRootState()?.routes[0];
  if (!page || page.name === 'home' || page.key !== first?.key) return undefined;
  return { title: '返回首页', open: () => globalRouter.replace('home') };
}

export function ErrorView({ isNetError = true, errorText = '', onPress, otherWay }: ErrorViewProps) {
  const wayHome = useWayHome();
  const way = isNetError && !otherWay?.needsNoLine ? undefined : (otherWay ?? wayHome);
  return (
    <View style={styles.page}>
      <Picture source={globalImages.module_common_ic_error} style={styles.image} />
      <Text style={styles.message}>{isNetError ? itnFormat('mobileNetError') : errorText}</Text>
      {isNetError && <Text style={styles.hint}>{itnFormat('checkNet')}</Text>}
      <Button type="primary" style={styles.button} fontStyle={styles.buttonText} onPress={onPress}>
        {itnFormat('reload')}
      </Button>
      {way && (
        <Button type="ghost" style={styles.button} fontStyle={styles.buttonText} onPress={way.open}>
          {way.title}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  image: { width: 118, height: 138 },
  message: { marginTop: 26, paddingHorizontal: 30, textAlign: 'center', fontSize: 15, color: globalColors.titleColor },
  hint: { marginTop: 12, fontSize: 12, color: globalColors.supportColor },
  button: { marginTop: 25, width: 130, height: 40 },
  buttonText: { fontSize: 15 },
});
