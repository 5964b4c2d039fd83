/*
 * Draws one certificate as a row of picture, name, details and buttons. The partial record is
 * first mapped to a `CertificateBean`, which both the row and the sheet it opens work on. What
 * shows then depends on `isObtain`, which the list decides, and on `status`, which the record
 * brings. The last button opens `CertPopupView`, which tests the same `status` as the button's
 * label, so label and content agree.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { formatTime } from '@common/helper/value/date';
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { CertificateBean, CertificateStatus as Status } from '../bean/CertificateBean';
import { CertPopupView } from './CertPopupView';

interface CertificateViewProps {
  data: Partial<CertificateBean>;
  /** Shows what the student has: number, date and picture. */
  isObtain: boolean;
  /** Stamps a certificate that is still to earn. */
  isShowNotObtained?: boolean;
}

/**
 * With `isObtain`, an obtained certificate shows number, time and the button to its picture; a
 * withdrawn one keeps number and time but loses that button; one not obtained shows none of them.
 * The button for conditions or reason is there in each case. `isShowNotObtained` is up to the
 * caller and is not compared with `status`.
 */
export function CertificateView({ data, isObtain, isShowNotObtained }: CertificateViewProps) {
  // `CertPopupView` filters `course_info` and `exam_info` without asking whether they exist, so it
  // gets this mapped record and not the partial `data`.
  const certificate = mapRecord(CertificateBean, data);
  const { status, name, number, created_at, url } = certificate;
  return (
    <View style={styles.row}>
      <View>
        <Picture source={globalImages.module_certificate_certificate} style={styles.picture} />
        {status === Status.WITHDRAWN && (
          <Picture
            source={globalImages.module_certificate_withdrawn}
            accessibilityLabel="已撤回"
            style={styles.stamp}
          />
        )}
        {isShowNotObtained && (
          <Picture
            source={globalImages.module_certificate_notObtain}
            accessibilityLabel="未获取"
            style={styles.stamp}
          />
        )}
      </View>
      <View style={styles.side}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {isObtain && status !== Status.NOT_OBTAINED && (
          <>
            <Text style={styles.text}>{`证书编号：${number}`}</Text>
            <Text style={styles.text}>{`获取时间：${formatTime(created_at, 'yyyy-MM-dd hh:mm:ss')}`}</Text>
          </>
        )}
        <View style={styles.buttons}>
          {isObtain && status === Status.OBTAINED && (
            <Button
              type="ghost"
              size="small"
              style={styles.button}
              onPress={() => globalRouter.push('certificateShow', { url })}
            >
              查看证书
            </Button>
          )}
          <Button
            size="small"
            style={styles.button}
            onPress={() => void showBottomModal(<CertPopupView data={certificate} />)}
          >
            {status === Status.WITHDRAWN ? '撤回原因' : '获取条件'}
          </Button>
        </View>
      </View>
    </View>
  );
}

/**
 * `marginTop: 'auto'` pushes the buttons to the bottom of the column, level with the picture's
 * lower edge when the text is short.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 12, flexDirection: 'row' },
  picture: { width: 125, height: 93 },
  stamp: { position: 'absolute', top: 0, left: 0 },
  side: { flex: 1, marginLeft: 12 },
  name: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  text: { marginTop: 5, fontSize: 11, color: globalColors.supportColor },
  buttons: { marginTop: 'auto', paddingTop: 8, flexDirection: 'row', columnGap: 8 },
  button: { paddingHorizontal: 10 },
});
