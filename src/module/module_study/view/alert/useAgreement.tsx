import { MainApi } from '@common/api/MainApi';
import { showFailure } from '@common/helper/failure/showFailure';
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { inTurn } from './inTurn';

/** Asks for the signature that the course demands: once, and over no other page than the course's own. */
export function useAgreement(course_id: number) {
  const [isMissing, setMissing] = useState(false);
  const isDue = useIsFocused() && isMissing;
  useEffect(() => {
    MainApi.getUserHasApply({ course_id }).then(
      (isSigned) => setMissing(!isSigned || isSigned === 'false'),
      showFailure,
    );
  }, [course_id]);
  useEffect(() => {
    if (!isDue) return;
    let isHere = true;
    inTurn(async () => {
      if (!isHere) return;
      setMissing(false);
      await new Promise<void>((onShown) => {
        showModal(<StudyApplyAlertView onShown={onShown} />, { maskClosable: false, popup: true });
      });
    });
    return () => {
      isHere = false;
    };
  }, [isDue]);
}

/** Only the button leads on. */
function StudyApplyAlertView({ onShown }: { onShown(): void }) {
  const { height } = useWindowDimensions();
  useEffect(onShown, [onShown]);
  const gotoApply = () => {
    closeModal();
    globalRouter.push('myApply');
  };
  return (
    <View style={[styles.place, { height: height / 2 + 100 }]}>
      <View style={styles.card}>
        <Picture source={globalImages.module_main_applyDetailBg} style={styles.picture} />
        <Text style={styles.text}>该课程协议未签署，请先签署协议</Text>
        <Button type="primary" size="small" style={styles.button} onPress={gotoApply}>
          立即签署
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  card: { width: 231, height: 160, alignItems: 'center' },
  picture: { ...StyleSheet.absoluteFill, width: 231, height: 160 },
  text: { marginTop: 70, fontSize: 13, color: globalColors.titleColor },
  button: { width: 130, height: 30, marginTop: 20 },
});
